import type { Locator } from '@playwright/test';

/** The list or page that an element is scrolled with. */
export const scrollerOf = (element: Locator) =>
  element.evaluateHandle((inside) => {
    let scroller: Element = inside;
    while (getComputedStyle(scroller).overflowY !== 'auto') {
      if (!scroller.parentElement) throw new Error('Nothing around it can be scrolled');
      scroller = scroller.parentElement;
    }
    return scroller;
  });
