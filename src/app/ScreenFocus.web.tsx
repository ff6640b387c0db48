import { useIsFocused } from '@react-navigation/native';
import { type CSSProperties, type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react';

const focus = (element: HTMLElement) => element.focus({ preventScroll: true });

/** In this time, in milliseconds, a list that is drawn anew has its controls again. */
const REDRAWING = 300;

const canTakeFocus = (element: HTMLElement) =>
  element.isConnected && !element.matches(':disabled, [aria-disabled="true"], [inert] *');

/** The page of a screen, with the heading as its name, once it has one. */
function headedPage(screen: HTMLElement): HTMLElement | undefined {
  const main = [...screen.querySelectorAll('main')].find(
    (each) => each.checkVisibility() && !each.closest('[inert]'),
  );
  const heading = main?.querySelector('h1');
  if (!main || !heading?.textContent) return undefined;
  heading.id ||= `heading-${crypto.randomUUID()}`;
  main.setAttribute('aria-labelledby', heading.id);
  main.tabIndex = -1;
  main.style.outline = 'none';
  return main;
}

/** Gives the screen the focus, which makes a screen reader say its heading. */
function enter(screen: HTMLElement): boolean {
  const page = headedPage(screen);
  const { activeElement } = document;
  const isTaken = screen.contains(activeElement) || activeElement?.closest('[aria-modal="true"]');
  if (page && !isTaken) focus(page);
  return page !== undefined;
}

/** The new element of a control that was pressed, where the press has drawn its whole list anew. */
function successorOf(lost: HTMLElement, screen: HTMLElement) {
  const nameOf = (element: HTMLElement) => element.ariaLabel ?? element.textContent;
  return [...screen.querySelectorAll<HTMLElement>(lost.tagName)].find(
    (each) => canTakeFocus(each) && each.role === lost.role && nameOf(each) === nameOf(lost),
  );
}

/** Holds the focus in the screen until the person takes it elsewhere. */
function holdFocus(screen: HTMLElement, last: RefObject<HTMLElement | null>): () => void {
  let hasEntered = false;
  let isLetGo = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const isAdrift = () => !isLetGo && document.activeElement === document.body;

  /** What had the focus is gone for good, such as a deleted row: back to the screen's heading. */
  function beginAnew() {
    timer = undefined;
    if (isAdrift() && !last.current?.isConnected)
      headedPage(screen)?.focus({ preventScroll: true });
  }

  function check() {
    // Many screens get their heading with what they load.
    hasEntered ||= enter(screen);
    const lost = last.current;
    if (!lost || !isAdrift()) return;
    const next = canTakeFocus(lost) ? lost : successorOf(lost, screen);
    if (next) return focus(next);
    timer ??= setTimeout(beginAnew, REDRAWING);
  }
  function remember({ target }: FocusEvent) {
    isLetGo = false;
    last.current = target instanceof HTMLElement ? target : null;
  }
  function letGo() {
    // What is removed or disabled loses the focus too, and is so only after this event.
    queueMicrotask(() => (isLetGo = last.current !== null && canTakeFocus(last.current)));
  }

  const changes = new MutationObserver(check);
  screen.addEventListener('focusin', remember);
  screen.addEventListener('focusout', letGo);
  changes.observe(screen, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: ['disabled', 'aria-disabled'],
  });
  // A dialog closes outside of the screen.
  changes.observe(document.body, { childList: true });
  if (last.current) focus(last.current);
  check();
  return () => {
    clearTimeout(timer);
    changes.disconnect();
    screen.removeEventListener('focusin', remember);
    screen.removeEventListener('focusout', letGo);
  };
}

/**
 * Leads keyboards and screen readers into a new screen, and back to where they were on one that was
 * left.
 */
export function ScreenFocus({ children }: { children: ReactNode }) {
  const isShown = useIsFocused();
  const frame = useRef<HTMLDivElement>(null);
  const last = useRef<HTMLElement>(null);

  useLayoutEffect(
    () => (isShown && frame.current ? holdFocus(frame.current, last) : undefined),
    [isShown],
  );

  return (
    <div ref={frame} style={unseen}>
      {children}
    </div>
  );
}

const unseen: CSSProperties = { display: 'contents' };
