import type { World } from './World';

const FIRST_PAUSE = 2_000;
const LONGEST_PAUSE = 30_000;

/** The pauses of those who wait for the service. */
export class Patience {
  private readonly waiting = new Set<() => void>();
  private isOver = false;

  constructor(private readonly world: Pick<World, 'after'>) {}

  /** Between attempts; cut short when the service can be reached again. */
  pause(failures: number): Promise<void> {
    return new Promise((resolve) => {
      const end = () => {
        callOff();
        this.waiting.delete(end);
        if (!this.isOver) resolve();
      };
      const length = Math.min(FIRST_PAUSE * 2 ** failures, LONGEST_PAUSE);
      const callOff = this.world.after(length, end);
      this.waiting.add(end);
    });
  }

  /** Gives the service time; nothing cuts it short. */
  rest(length: number): Promise<void> {
    return new Promise((resolve) => {
      this.world.after(length, () => {
        if (!this.isOver) resolve();
      });
    });
  }

  end() {
    this.waiting.forEach((end) => end());
  }

  /** The person has signed out: whoever waits for them does so for ever. */
  giveUp() {
    this.isOver = true;
    this.end();
  }
}
