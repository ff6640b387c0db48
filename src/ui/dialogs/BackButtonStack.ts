import { onBackPress } from '@/platform/backPress';

export type BackHandler = () => unknown;

const LIMIT = 10;

const log = (...parts: unknown[]) => {
  if (__DEV__) console.info(...parts);
};

/** The handlers of the back key, oldest first. Only the newest is asked. */
export class BackButtonStack {
  private handlers: readonly { id: string; callback: BackHandler }[] = [];
  private stopListening: (() => void) | null = null;

  addHandler(id: string, callback: BackHandler) {
    const others = this.handlers.filter((handler) => handler.id !== id);
    if (others.length >= LIMIT) {
      console.warn(`BackButton stack size limit (${LIMIT}) reached, removing oldest handlers`);
    }
    this.handlers = [...others.slice(1 - LIMIT), { id, callback }];
    log(`back button handler added: ${id}, stack size: ${this.handlers.length}`);
    // Anew each time: the newest listener is asked first, so before that of the navigation.
    this.stopListening?.();
    this.stopListening = onBackPress(() => this.handleBackPress());
  }

  removeHandler(id: string) {
    this.handlers = this.handlers.filter((handler) => handler.id !== id);
    log(`back button handler removed: ${id}, stack size: ${this.handlers.length}`);
    if (this.handlers.length === 0) this.clear();
  }

  clear() {
    this.handlers = [];
    this.stopListening?.();
    this.stopListening = null;
  }

  private handleBackPress(): boolean {
    const newest = this.handlers.at(-1);
    if (!newest) return false;
    const result = newest.callback();
    if (result instanceof Promise) {
      result.catch((error: unknown) => console.error(`back press error in: ${newest.id}`, error));
      log(`back press handled by: ${newest.id}, result: Promise (assumed true)`);
      return true;
    }
    log(`back press handled by: ${newest.id}, result: ${String(result)}`);
    return result === true;
  }
}
