import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useState,
} from 'react';

import { BackButtonStack, type BackHandler } from './BackButtonStack';

const BackButtonStackContext = createContext<BackButtonStack | null>(null);

/** Offers the back key (Escape in a browser) to the newest handler. Stands around the navigation. */
export function BackButtonStackProvider({ children }: { children: ReactNode }) {
  const [stack] = useState(() => new BackButtonStack());
  useEffect(() => () => stack.clear(), [stack]);
  return <BackButtonStackContext value={stack}>{children}</BackButtonStackContext>;
}

/**
 * `callback` answers true when it took the press; whatever else it answers, handlers below are not
 * asked and the navigation goes back. A promise counts as true. Open dialogs take the press before
 * any handler, and a screen with others above it is not asked.
 */
export function useHardwareBackButton(callback: BackHandler, enabled = true) {
  const stack = use(BackButtonStackContext);
  if (!stack) throw new Error('useHardwareBackButton must be used within BackButtonStackProvider');

  const id = `handler-${useId()}`;
  const screen = use(NavigationContext);
  const latest = useEffectEvent(callback);
  const isOnTop = useEffectEvent(() => screen?.isFocused() ?? true);
  useEffect(() => {
    if (!enabled) return;
    stack.addHandler({ id, callback: () => latest(), isOnTop: () => isOnTop() });
    return () => stack.removeHandler(id);
  }, [stack, id, enabled]);
}
