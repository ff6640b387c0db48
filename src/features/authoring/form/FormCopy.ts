import { after } from '@/platform/after';

import type { StoredForm, StoredValues } from './StoredForm';

/** Together with the writing itself less than half a second. */
const DELAY = 300;

/** Keeps an open form on the device, in case the app ends before it is saved. */
export class FormCopy {
  private callOff?: () => void;
  private writing?: Promise<void>;
  private isOutdated = false;
  /** What need not be written: the form as it was opened, or as it was written last. */
  private known: string;

  constructor(
    private readonly stored: StoredForm,
    private readonly current: () => StoredValues,
  ) {
    this.known = JSON.stringify(current());
  }

  /** Something changed. Further changes don't put the writing off: who types on would never be safe. */
  follow = () => {
    this.callOff ??= after(DELAY, () => void this.keep());
  };

  /** Writes at once what still waits. */
  flush = () => {
    if (this.callOff) void this.keep();
  };

  /** Resolves when the device has the form as it is now, or has refused it. */
  async keep(): Promise<void> {
    this.stopWaiting();
    this.isOutdated = true;
    this.writing ??= this.write();
    await this.writing;
  }

  async remove(): Promise<boolean> {
    this.stopWaiting();
    this.isOutdated = false;
    await this.writing;
    this.known = JSON.stringify(this.current());
    return this.stored.remove();
  }

  private stopWaiting() {
    this.callOff?.();
    this.callOff = undefined;
  }

  private async write() {
    while (this.isOutdated) {
      this.isOutdated = false;
      const form = this.current();
      const text = JSON.stringify(form);
      if (text !== this.known && (await this.stored.write(form))) this.known = text;
    }
    this.writing = undefined;
  }
}
