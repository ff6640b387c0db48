type Listener = () => boolean;

let listeners: readonly Listener[] = [];
let wasUnanswered = false;

const isTextField = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

const pressAgain = () =>
  document.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));

function pressKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing) return;
  // A dialog that has only just appeared does not listen yet, and the screen below would go back.
  if (event.isTrusted && document.querySelector('[role="dialog"]')) {
    setTimeout(pressAgain);
    return;
  }
  // On a phone the first press closes the keyboard.
  if (isTextField(event.target)) event.target.blur();
  else wasUnanswered = ![...listeners].reverse().some((listener) => listener());
}

/** So often the browser's back button can be pressed in a row. */
const SPARE_ENTRIES = 10;

const historyDepth = () => Number((window.history.state as { depth?: number } | null)?.depth ?? 0);
let lastDepth = historyDepth();

/**
 * A page hears of the back button only when it has entries of its own to go back to. Browsers skip
 * those that were added without a touch of the page.
 */
function addHistory() {
  while (historyDepth() < SPARE_ENTRIES) {
    window.history.pushState({ depth: historyDepth() + 1 }, '');
  }
  lastDepth = historyDepth();
}

function pressButton() {
  const isForward = historyDepth() >= lastDepth;
  lastDepth = historyDepth();
  if (isForward) return;
  wasUnanswered = false;
  pressAgain();
  if (wasUnanswered) window.history.go(-1 - lastDepth);
}

const events = [
  ['keyup', pressKey],
  ['popstate', pressButton],
  ['pointerup', addHistory],
  ['keydown', addHistory],
] as const;

/**
 * Escape and the browser's back button are the back key of a phone. An open dialog keeps them from the
 * window, as a dialog's own window does on Android.
 */
export function onBackPress(listener: Listener): () => void {
  if (listeners.length === 0) {
    events.forEach(([name, hear]) => window.addEventListener(name, hear as EventListener));
  }
  listeners = [...listeners, listener];
  return () => {
    listeners = listeners.filter((other) => other !== listener);
    if (listeners.length > 0) return;
    events.forEach(([name, hear]) => window.removeEventListener(name, hear as EventListener));
  };
}
