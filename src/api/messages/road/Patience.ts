import type { World } from './World';

const FIRST_PAUSE = 2_000;
const LONGEST_PAUSE = 30_000;

/** Pauses between attempts, cut short when the service can be reached again. */
export class Patience {
  private readonly waiting = new Set<() => void>();

  constructor(private readonly world: Pick<World, 'after'>) {}

  pause(failures: number): Promise<void> {
    return new Promise((resolve) => {
      const end = () => {
        callOff();
        this.waiting.delete(end);
        resolve();
      };
      const length = Math.min(FIRST_PAUSE * 2 ** failures, LONGEST_PAUSE);
      const callOff = this.world.after(length, end);
      this.waiting.add(end);
    });
  }

  end() {
    this.waiting.forEach((end) => end());
  }
}
