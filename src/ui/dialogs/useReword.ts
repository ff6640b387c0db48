import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { SessionEnded } from '@/api/client/ApiError';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { untilTypingRests } from '@/ui/controls/typing';
import { forgetForm } from '@/ui/kept-forms/keptForms';
import { useTellFailure } from '@/ui/toasts/useTellFailure';
import { useToast } from '@/ui/toasts/useToast';

import { askOrNull } from './asyncModals';
import { keepForReturn, reopen } from './refusedTexts';

type Rewording<Answer> = {
  /**
   * The id of the text that is edited. While the text is being saved, the person can't edit it
   * again. The dialog keeps its text under this name (`keepAs`).
   */
  id?: string;
  /** Opens a dialog. `draft` is an answer that could not be saved: the dialog begins with it. */
  ask: (draft?: Answer) => Promise<Answer>;
  save: (answer: Answer) => Promise<unknown>;
  /** Shown after the text was saved. */
  success?: string;
};

/**
 * A place that people may leave before their text is saved: one screen, or several with the same
 * `id`.
 */
export type RewordingPlace = { id: string; name: string };

const beingSaved = new Set<string>();

async function whileSaving<Result>(id: string | undefined, work: () => Promise<Result>) {
  if (id) beingSaved.add(id);
  try {
    return await work();
  } finally {
    if (id) beingSaved.delete(id);
  }
}

/** The components of the front screen that let people edit something, with the ids of their places. */
const partsInFront = new Set<{ placeId: string }>();

const isInFront = (id: string) => [...partsInFront].some(({ placeId }) => placeId === id);

let lastDialog: Promise<unknown> = Promise.resolve();

function open<Answer>(question: Promise<Answer>): Promise<Answer | null> {
  const answer = askOrNull(question);
  lastDialog = answer.catch(() => {});
  return answer;
}

/** A dialog that opens by itself would close a dialog in which the person is writing. */
async function untilNobodyWrites() {
  for (let closed; closed !== lastDialog;) {
    closed = lastDialog;
    await closed;
    await untilTypingRests();
  }
}

/**
 * Lets the person edit a text in a dialog. If the text can't be saved, the app tells the person,
 * and opens the dialog again with the text, until it is saved or the person cancels. The dialog
 * waits while somebody is typing elsewhere. With a `place`, it also waits until the person is back
 * there. Resolves with true if the text was saved.
 */
export function useReword(place?: RewordingPlace) {
  const { translations } = useTranslations();
  const toast = useToast();
  const tellFailure = useTellFailure();
  const isHere = useIsFocused();
  const placeId = place?.id ?? '';

  useEffect(() => {
    if (!isHere) return undefined;
    const part = { placeId };
    partsInFront.add(part);
    void reopen(placeId);
    return () => void partsInFront.delete(part);
  }, [isHere, placeId]);

  return async function reword<Answer>({
    id,
    ask,
    save,
    success,
  }: Rewording<Answer>): Promise<boolean> {
    if (id && beingSaved.has(id)) {
      toast.show({ message: translations['ui.still_saving'] });
      return false;
    }

    const hasLeft = () => place !== undefined && !isInFront(place.id);

    function waitForReturn(error: unknown, refused: Answer) {
      const message = fillPlaceholders(translations['ui.rewording_refused'], { name: place?.name });
      toast.showError(error, { message });
      keepForReturn(placeId, async () => {
        tellFailure(error);
        await untilNobodyWrites();
        await saveOrAskAgain(await open(ask(refused)));
      });
    }

    /** Returns whether the text was saved, or undefined if the dialog should open again. */
    async function trySave(answer: Answer): Promise<boolean | undefined> {
      try {
        await save(answer);
        if (id) forgetForm(id);
        if (success) toast.show({ message: success });
        return true;
      } catch (error) {
        if (error instanceof SessionEnded) return false;
        if (!hasLeft()) {
          tellFailure(error);
          await untilNobodyWrites();
        }
        if (!hasLeft()) return undefined;
        waitForReturn(error, answer);
        return false;
      }
    }

    async function saveOrAskAgain(first: Answer | null): Promise<boolean> {
      let answer = first;
      while (answer !== null) {
        const typed = answer;
        const isSaved = await whileSaving(id, () => trySave(typed));
        if (isSaved !== undefined) return isSaved;
        answer = await open(ask(typed));
      }
      return false;
    }
    return saveOrAskAgain(await open(ask()));
  };
}
