type MouseDownEvent = {
  target: EventTarget;
  preventDefault: () => void;
};

const isTextField = (target: unknown) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/**
 * On a phone the keyboard stays while a person presses buttons beside it. A browser takes the focus
 * from the text field at the mouse's first touch of anything else, unless it is told not to.
 */
export function keepTextFocus(event: MouseDownEvent) {
  if (isTextField(document.activeElement) && !isTextField(event.target)) event.preventDefault();
}
