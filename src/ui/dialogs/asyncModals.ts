import type { NavigationProp } from '@react-navigation/native';
import { atom, type useStore } from 'jotai';
import type { ReactNode } from 'react';

import { endTyping } from '@/ui/controls/typing';
import type { AppearanceProps } from '@/ui/theme/useAppearance';
import { markAsTold } from '@/ui/toasts/toldErrors';

type Store = ReturnType<typeof useStore>;

/**
 * The props that the body of a modal gets besides its params. They belong to one opening of the
 * modal.
 */
export type AsyncModalProps<Answer = void> = {
  /**
   * Closes the modal and passes the answer to the caller. Returns false if it was closed already,
   * for example by the first of two taps. Then this press must do nothing else.
   */
  resolveAndHide: (answer: Answer) => boolean;
  /** Closes the modal without an answer. */
  rejectAndHide: (reason?: string) => void;
  hide: () => void;
};

type Drawing<Params, Answer> = {
  params: Params;
  operations: AsyncModalProps<Answer>;
  /** False while the closed modal slides away. */
  isOpen: boolean;
  /** Must be called when the modal has slid away. */
  onGone: () => void;
};

export type AsyncModal<Params, Answer> = {
  /** The name of the modal, for tools and error messages. */
  AsyncModalId: string;
  /** The modal slides away after closing. It stays mounted until `onGone` is called. */
  hasExit: boolean;
  draw: (drawing: Drawing<Params, Answer>) => ReactNode;
};

export type Screen = Pick<
  NavigationProp<ReactNavigation.RootParamList>,
  'addListener' | 'isFocused'
>;

export type Circumstances = {
  appearance: AppearanceProps;
  /** The screen that has opened the modal. Undefined for modals of the whole app. */
  screen?: Screen;
  /** True if the modal opened without a press of the person. */
  isUnasked: boolean;
};

export type Showing = {
  key: string;
  modal: object;
  isOpen: boolean;
  /** True if the modal contains the text of an earlier attempt. */
  hasDraft: boolean;
  draw: (isOpen: boolean) => ReactNode;
  hide: () => void;
  /** Closes the modal at once, without letting it slide away. */
  abandon: () => void;
} & Circumstances;

/** The open modals, in the order in which they opened, and closed ones that still slide away. */
export const asyncModalStateAtom = atom<readonly Showing[]>([]);

/** Resolves when no modal is sliding away any more. */
export const untilNoneLeaves = (store: Store): Promise<void> =>
  new Promise((resolve) => {
    const look = () => {
      if (store.get(asyncModalStateAtom).some(({ isOpen }) => !isOpen)) return;
      stop();
      resolve();
    };
    const stop = store.sub(asyncModalStateAtom, look);
    look();
  });

/**
 * The error of a modal that was closed without an answer. For callers, this is the same as
 * "cancel".
 */
export class ModalDismissed extends Error {
  override readonly name = 'ModalDismissed';

  constructor(reason?: string) {
    super(reason);
    markAsTold(this);
  }
}

/** The answer of a modal, or null if the person closed it without an answer. */
export async function askOrNull<Answer>(question: Promise<Answer>): Promise<Answer | null> {
  try {
    return await question;
  } catch (error) {
    if (error instanceof ModalDismissed) return null;
    throw error;
  }
}

const isOf = (modal: object) => (showing: Showing) => showing.isOpen && showing.modal === modal;

export const showingOf = (store: Store, modal: object) =>
  store.get(asyncModalStateAtom).find(isOf(modal));

let showingCount = 0;

export function showModal<Params extends object, Answer>(
  store: Store,
  modal: AsyncModal<Params, Answer>,
  params: Params,
  circumstances: Circumstances,
): Promise<Answer> {
  showingOf(store, modal)?.hide();

  const key = `${modal.AsyncModalId}-${++showingCount}`;
  const isOther = (showing: Showing) => showing.key !== key;
  const remove = () => store.set(asyncModalStateAtom, (showings) => showings.filter(isOther));
  const close = () => {
    if (!modal.hasExit) return remove();
    store.set(asyncModalStateAtom, (showings) =>
      showings.map((showing) => (isOther(showing) ? showing : { ...showing, isOpen: false })),
    );
  };

  const question = new Promise<Answer>((resolve, reject) => {
    let isPending = true;
    const settle = (answer: () => void) => {
      if (!isPending) return false;
      isPending = false;
      answer();
      close();
      return true;
    };
    const dismiss = (reason: string) => void settle(() => reject(new ModalDismissed(reason)));
    const operations: AsyncModalProps<Answer> = {
      resolveAndHide: (answer) =>
        settle(() => {
          endTyping();
          resolve(answer);
        }),
      rejectAndHide: (reason) => dismiss(reason || 'Unknown'),
      // "Hidden without an answer."
      hide: () => dismiss('resolve 없이 hide 됐습니다.'),
    };
    const showing: Showing = {
      key,
      modal,
      isOpen: true,
      hasDraft: 'draft' in params && params.draft !== undefined,
      ...circumstances,
      draw: (isOpen) => modal.draw({ params, operations, isOpen, onGone: remove }),
      hide: operations.hide,
      abandon() {
        operations.hide();
        remove();
      },
    };
    // If another modal were still sliding away, it would take the focus with it when it is removed.
    store.set(asyncModalStateAtom, (showings) => [
      ...showings.filter(({ isOpen }) => isOpen),
      showing,
    ]);
  });
  // Callers that only show something may ignore the promise. So its rejection must not be reported
  // as an error.
  question.catch(() => {});
  return question;
}
