import { focusManager, onlineManager } from '@tanstack/react-query';

/**
 * Runs something whenever the person comes back to the app, or the phone to a network: what waits for
 * its next attempt need not wait any longer then. The returned function ends it.
 */
export function atEachReturn(run: () => void): () => void {
  const runIf = (isBack: boolean) => {
    if (isBack) run();
  };
  const watches = [focusManager.subscribe(runIf), onlineManager.subscribe(runIf)];
  return () => watches.forEach((stop) => stop());
}
