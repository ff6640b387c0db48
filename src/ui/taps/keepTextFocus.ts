type MouseDownEvent = {
  target: EventTarget;
  preventDefault: () => void;
};

const isTextField = (target: unknown): target is HTMLElement =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** Whether the element was scrolled out of sight. */
function isScrolledAway(element: Element): boolean {
  const { top, bottom } = element.getBoundingClientRect();
  let area = element.parentElement;
  while (area) {
    const frame = area.getBoundingClientRect();
    const scrolls = area.scrollHeight > area.clientHeight;
    if (scrolls && (bottom <= frame.top || top >= frame.bottom)) return true;
    area = area.parentElement;
  }
  return false;
}

/**
 * Keeps the focus in the text field when a button beside it is clicked. On phones, the keyboard
 * stays open anyway. Browsers would move the focus.
 */
export function keepTextFocus(event: MouseDownEvent) {
  const { activeElement } = document;
  if (!isTextField(activeElement) || isTextField(event.target)) return;
  // If a dialog opens now, the focus returns when it closes. That would open the keyboard for a field
  // that nobody sees.
  if (!isScrolledAway(activeElement)) event.preventDefault();
}
