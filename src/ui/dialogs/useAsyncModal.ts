import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useStore } from 'jotai';
import { use, useLayoutEffect } from 'react';

import { untilTypingRests } from '@/ui/controls/typing';
import {
  AppearanceContext,
  type AppearanceProps,
  withRoomAppearance,
} from '@/ui/theme/useAppearance';

import { type AsyncModal, type Screen, showingOf, showModal, untilNoneLeaves } from './asyncModals';
import { ShowingContext } from './ShowingContext';

/** How many mounted components use a modal. */
const users = new Map<object, number>();

type ShowArguments<Params> = object extends Params
  ? [params?: Params & AppearanceProps]
  : [params: Params & AppearanceProps];

/**
 * Shows a modal and waits for its answer. The modal closes when the last screen that uses it is
 * closed, or when another screen comes in front: a "Delete?" must not stay when the thing to delete
 * is out of sight.
 */
export function useAsyncModal<Params extends object, Answer>(modal: AsyncModal<Params, Answer>) {
  const store = useStore();
  const room = use(AppearanceContext);
  const findScreen = useOwnScreen();

  useLayoutEffect(() => {
    users.set(modal, (users.get(modal) ?? 0) + 1);
    return () => {
      const others = (users.get(modal) ?? 0) - 1;
      users.set(modal, others);
      if (others === 0) showingOf(store, modal)?.hide();
    };
  }, [store, modal]);

  const hide = () => showingOf(store, modal)?.hide();

  function open(params: Params & AppearanceProps, isUnasked: boolean): Promise<Answer> {
    const appearance = withRoomAppearance(params, room);
    const answer = showModal(store, modal, params, { appearance, screen: findScreen(), isUnasked });
    // Its screen was closed before this call.
    if (!users.get(modal)) hide();
    return answer;
  }

  return {
    /**
     * Rejects with `ModalDismissed` when the modal is closed without an answer. See `askOrNull`.
     */
    show: (...[params = {} as Params]: ShowArguments<Params>) => open(params, false),
    /**
     * For a modal that no press has opened. It would take the letters and taps that were meant for
     * what lies below, so it waits until nobody types; half a minute at most if it is urgent.
     */
    showUnasked(
      params: Params & AppearanceProps,
      urgency?: { isUrgent: boolean },
    ): Promise<Answer> {
      const answer = untilTypingRests(urgency)
        .then(() => untilNoneLeaves(store))
        .then(() => open(params, true));
      // As for `show`, the caller may ignore the answer.
      answer.catch(() => {});
      return answer;
    },
    hide,
  };
}

/** Which screen a component stands on, as long as that is open; for a modal the one that opened it. */
function useOwnScreen(): () => Screen | undefined {
  const showing = use(ShowingContext);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  return () => {
    const isOpen = navigation?.getState().routes.some(({ key }) => key === route?.key);
    return isOpen ? navigation : showing?.screen;
  };
}
