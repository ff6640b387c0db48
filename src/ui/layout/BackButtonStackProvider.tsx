import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useState,
} from 'react';

import { BackButtonStack, type BackHandler } from './BackButtonStack';

const BackButtonStackContext = createContext<BackButtonStack | null>(null);

/**
 * Passes a press of the back key (Escape in a browser) to the newest handler. Must be outside of
 * the navigation.
 */
export function BackButtonStackProvider({ children }: { children: ReactNode }) {
  const [stack] = useState(() => new BackButtonStack());
  useEffect(() => () => stack.clear(), [stack]);
  return <BackButtonStackContext value={stack}>{children}</BackButtonStackContext>;
}

/**
 * `callback` returns true or a promise if it has handled the press. Otherwise, the navigation goes
 * back; older handlers are not called. Open dialogs come before all handlers. Handlers of covered
 * screens are not called.
 */
export function useHardwareBackButton(callback: BackHandler, enabled = true) {
  const stack = use(BackButtonStackContext);
  if (!stack) throw new Error('useHardwareBackButton must be used within BackButtonStackProvider');

  const id = `handler-${useId()}`;
  const screen = use(NavigationContext);
  const latest = useEffectEvent(callback);
  const isOnTop = useEffectEvent(() => screen?.isFocused() ?? true);
  // A later effect would leave a quick press to the screen below.
  useLayoutEffect(() => {
    if (!enabled) return;
    stack.addHandler({ id, callback: () => latest(), isOnTop: () => isOnTop() });
    return () => stack.removeHandler(id);
  }, [stack, id, enabled]);
}
