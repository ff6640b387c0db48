import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useStore } from 'jotai';
import { useContext, useLayoutEffect } from 'react';

import { untilTypingRests } from '@/ui/controls/typing';
import {
  AppearanceContext,
  type AppearanceProps,
  withRoomAppearance,
} from '@/ui/theme/useAppearance';

import { type AsyncModal, type Screen, showingOf, showModal, untilNoneLeaves } from './asyncModals';
import { ShowingContext } from './ShowingContext';

/** How many mounted components use each modal. */
const users = new Map<object, number>();

type ShowArguments<Params> = object extends Params
  ? [params?: Params & AppearanceProps]
  : [params: Params & AppearanceProps];

/**
 * Shows a modal and waits for its answer. The modal closes when the last screen that uses it
 * closes, or when another screen opens in front. For example, the question "Delete?" must not stay
 * when the thing to delete is no longer visible.
 */
export function useAsyncModal<Params extends object, Answer>(modal: AsyncModal<Params, Answer>) {
  const store = useStore();
  const room = useContext(AppearanceContext);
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
    // The screen was closed before this call.
    if (!users.get(modal)) hide();
    return answer;
  }

  return {
    /** Rejects with `ModalDismissed` if the modal is closed without an answer. See `askOrNull`. */
    show: (...[params = {} as Params]: ShowArguments<Params>) => open(params, false),
    /**
     * For modals that open without a press. Such a modal would get the letters and taps that are
     * meant for the screen below. So it waits until nobody is typing. If it is urgent, it waits for
     * half a minute at most.
     */
    showUnasked(
      params: Params & AppearanceProps,
      urgency?: { isUrgent: boolean },
    ): Promise<Answer> {
      const answer = untilTypingRests(urgency)
        .then(() => untilNoneLeaves(store))
        .then(() => open(params, true));
      // As with `show`, callers may ignore the answer.
      answer.catch(() => {});
      return answer;
    },
    hide,
  };
}

/**
 * Returns the screen that contains a component, while that screen is open. For components in a
 * modal, it is the screen that has opened the modal.
 */
function useOwnScreen(): () => Screen | undefined {
  const showing = useContext(ShowingContext);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  return () => {
    const isOpen = navigation?.getState().routes.some(({ key }) => key === route?.key);
    return isOpen ? navigation : showing?.screen;
  };
}
