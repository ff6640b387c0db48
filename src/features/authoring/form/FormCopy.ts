import { after } from '@/platform/after';

import type { StoredForm, StoredValues } from './StoredForm';

/** Together with the writing itself less than half a second. */
const DELAY = 300;

/** Keeps an open form on the device, in case the app ends before it is saved. */
export class FormCopy {
  private callOff?: () => void;
  private writing?: Promise<void>;
  private isOutdated = false;

  constructor(
    private readonly stored: StoredForm,
    private readonly current: () => StoredValues,
  ) {}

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
    return this.stored.remove();
  }

  private stopWaiting() {
    this.callOff?.();
    this.callOff = undefined;
  }

  private async write() {
    while (this.isOutdated) {
      this.isOutdated = false;
      await this.stored.write(this.current());
    }
    this.writing = undefined;
  }
}
