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
 * Shows a modal and waits for its answer. The modal closes when the last screen that uses it is
 * closed: a "Delete?" must not stay when the thing to delete is out of sight.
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
    /**
     * Rejects with `ModalDismissed` when the modal is closed without an answer. See `askOrNull`.
     */
    show: (...[params = {} as Params]: ShowArguments<Params>): Promise<Answer> => {
      const answer = showModal(store, modal, params, withRoomAppearance(params, room));
      // Its screen was closed before this call.
      if (!users.get(modal)) hide();
      return answer;
    },
    hide,
  };
}
