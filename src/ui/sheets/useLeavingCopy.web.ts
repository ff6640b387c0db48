import { type RefObject, useEffectEvent, useLayoutEffect } from 'react';
import type { ViewInstance } from 'react-native';

import { useReducedMotion } from '@/platform/useReducedMotion';

/**
 * In browsers, the focus stays in a dialog for as long as the dialog exists, and keys that are
 * pressed in that time get lost. So a closed sheet is removed at once, and a copy of it slides
 * away.
 */
export function useLeavingCopy(panel: RefObject<ViewInstance | null>) {
  const isMotionReduced = useReducedMotion();
  const leave = useEffectEvent(() => {
    const element = panel.current as unknown as HTMLElement | null;
    if (element && !isMotionReduced) slideCopyAway(element);
  });
  useLayoutEffect(() => () => leave(), []);
}

function slideCopyAway(panel: HTMLElement) {
  const dialog = panel.closest<HTMLElement>('[aria-modal]');
  if (!dialog) return;
  const copy = dialog.cloneNode(true) as HTMLElement;
  copy.inert = true;
  copy.ariaHidden = 'true';
  copy.removeAttribute('aria-modal');
  document.body.append(copy);

  const copies = copy.querySelectorAll('*');
  const motion = { duration: 220, easing: 'ease-out', fill: 'forwards' } as const;
  dialog.querySelectorAll('*').forEach((original, index) => {
    const twin = copies[index];
    if (!twin) return;
    twin.scrollTop = original.scrollTop;
    if (original === panel) {
      const slide = twin.animate({ transform: 'translateY(100%)' }, motion);
      void slide.finished.then(() => copy.remove());
    } else if (!original.contains(panel) && !panel.contains(original)) {
      // Only what is behind the panel fades. Through the panel, people would see the text of the page.
      twin.animate({ opacity: 0 }, motion);
    }
  });
}
