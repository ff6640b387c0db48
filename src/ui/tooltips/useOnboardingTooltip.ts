import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { ViewInstance } from 'react-native';

import { useOnboardingTooltipContext } from './OnboardingTooltipProvider';
import type { TooltipConfig } from './TooltipConfig';

type OnboardingTooltip = Omit<TooltipConfig, 'queue'> & {
  /** Shows it by itself when the screen opens. */
  autoShow?: boolean;
  /** Milliseconds until then. */
  animation?: { delay?: number };
};

/**
 * A tooltip of this screen, once on each device unless told otherwise. It goes when the screen is
 * left or covered. `anchorRef` is for the `TooltipAnchor` around what it points at.
 */
export function useOnboardingTooltip({ autoShow = false, animation, ...given }: OnboardingTooltip) {
  const { id, persistent = true, placement } = given;
  const tooltips = useOnboardingTooltipContext();
  const anchorRef = useRef<ViewInstance>(null);
  const isInFront = useIsFocused();
  const delay = animation?.delay ?? 0;

  const show = () =>
    tooltips.showTooltip({ ...given, persistent, placement: { ...placement, anchorRef } });
  const hide = () => tooltips.hideTooltip(id);

  const showLatest = useEffectEvent(show);
  const hideLatest = useEffectEvent(hide);
  useEffect(() => {
    if (!isInFront) return undefined;
    const timer = autoShow ? setTimeout(() => showLatest(), delay) : undefined;
    return () => {
      clearTimeout(timer);
      hideLatest();
    };
  }, [id, autoShow, delay, isInFront]);

  return { anchorRef, show, hide, isShown: tooltips.isTooltipShown(id) };
}
