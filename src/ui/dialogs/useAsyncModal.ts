import { useStore } from 'jotai';
import { use, useLayoutEffect } from 'react';

import {
  AppearanceContext,
  type AppearanceProps,
  withRoomAppearance,
} from '@/ui/theme/useAppearance';

import { type AsyncModal, showingOf, showModal } from './asyncModals';

/** How many mounted components use a modal. */
const users = new Map<object, number>();

type ShowArguments<Params> = object extends Params
  ? [params?: Params & AppearanceProps]
  : [params: Params & AppearanceProps];

/**
 * Shows a modal and waits for its answer. When the last screen that uses the modal goes, the modal
 * goes with it: a "delete?" must not outlive what it asks about. It looks like the room from which it
 * is shown, unless the params say otherwise.
 */
export function useAsyncModal<Params extends object, Answer>(modal: AsyncModal<Params, Answer>) {
  const store = useStore();
  const room = use(AppearanceContext);

  useLayoutEffect(() => {
    users.set(modal, (users.get(modal) ?? 0) + 1);
    return () => {
      const others = (users.get(modal) ?? 0) - 1;
      users.set(modal, others);
      if (others === 0) showingOf(store, modal)?.hide();
    };
  }, [store, modal]);

  const hide = () => showingOf(store, modal)?.hide();
  return {
    /** Fails with `ModalDismissed` when the modal closes without an answer: see `askOrNull`. */
    show: (...[params = {} as Params]: ShowArguments<Params>): Promise<Answer> => {
      const answer = showModal(store, modal, params, withRoomAppearance(params, room));
      // Asked by something that goes on after its screen has gone.
      if (!users.get(modal)) hide();
      return answer;
    },
    hide,
  };
}
