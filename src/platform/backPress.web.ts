type Listener = () => boolean;

let listeners: readonly Listener[] = [];

const isTextField = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

function press(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing) return;
  // On a phone the first press closes the keyboard.
  if (isTextField(event.target)) event.target.blur();
  else [...listeners].reverse().some((listener) => listener());
}

/**
 * Escape is the back key of a browser. An open dialog keeps it from the window, as a dialog's own
 * window does on Android.
 */
export function onBackPress(listener: Listener): () => void {
  if (listeners.length === 0) window.addEventListener('keyup', press);
  listeners = [...listeners, listener];
  return () => {
    listeners = listeners.filter((other) => other !== listener);
    if (listeners.length === 0) window.removeEventListener('keyup', press);
  };
}
