import type { after } from '@/platform/after';

import { growingPause } from './growingPause';

const FIRST_WAIT = 2_000;
const LONGEST_WAIT = 30_000;

/** The pauses between requests to a service that does not answer. */
export class RetryTimer {
  private readonly waiting = new Set<() => void>();
  private isStopped = false;

  constructor(
    private readonly runLater: typeof after,
    private readonly longestWait = LONGEST_WAIT,
  ) {}

  /** The pause grows with each failure, up to `longest`. `retryNow` ends it early. */
  waitForRetry(failures: number, longest = this.longestWait): Promise<void> {
    return new Promise((resolve) => {
      const end = () => {
        cancel();
        this.waiting.delete(end);
        if (!this.isStopped) resolve();
      };
      const length = Math.min(growingPause(failures, FIRST_WAIT, this.longestWait), longest);
      const cancel = this.runLater(length, end);
      this.waiting.add(end);
    });
  }

  /** Ends all pauses. Call this when the service can be reached again. */
  retryNow() {
    this.waiting.forEach((end) => end());
  }

  /** After a sign-out, nothing is tried again: promises that still wait never resolve. */
  stop() {
    this.isStopped = true;
    this.retryNow();
  }
}
