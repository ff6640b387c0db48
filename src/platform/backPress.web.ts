type Listener = () => boolean;

let listeners: readonly Listener[] = [];
let wasUnanswered = false;

const isTextField = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

const pressAgain = () =>
  document.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));

function pressKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing) return;
  // On a phone the first press closes the keyboard.
  if (isTextField(event.target)) event.target.blur();
  else wasUnanswered = ![...listeners].reverse().some((listener) => listener());
}

/** The entries that the page adds to the history: more than one, for presses in quick succession. */
const SPARE_ENTRIES = 3;

const historyDepth = () => Number((window.history.state as { depth?: number } | null)?.depth ?? 0);
let lastDepth = historyDepth();

/**
 * The browser tells a page about its back button only if the page has added entries to the history.
 * Browsers skip entries that were added before the person touched the page. Firefox also skips those
 * at which the person has touched nothing.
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
  // Out of the app, or forward again, so that the next press is heard as well.
  window.history.go(wasUnanswered ? -1 - lastDepth : SPARE_ENTRIES - lastDepth);
}

const events = [
  ['keyup', pressKey],
  ['popstate', pressButton],
  ['pointerup', addHistory],
  ['keydown', addHistory],
] as const;

/**
 * In a browser, Escape and the back button do what the back key does on a phone. An open dialog
 * handles them itself, so they never reach the window. Dialogs on Android do the same.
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
