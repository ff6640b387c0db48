import { after } from '@/platform/after';
import { CDN_BASE_URL } from '@/platform/settings';
import { withinLimit } from '@/platform/withinLimit';

const LIMIT = 5_000;
const PAUSE = 3_000;

/** Whether anything answers at all. If not, a failed request says nothing about the service. */
export const isOnline = () =>
  withinLimit(
    (signal) => fetch(`${CDN_BASE_URL}api_config.json?t=${Date.now()}`, { signal }),
    LIMIT,
  ).then(
    () => true,
    () => false,
  );

/** Runs something as soon as there is a network again. The returned function calls it off. */
export function whenOnline(run: () => void): () => void {
  let isOver = false;
  async function look() {
    while (!isOver) {
      await new Promise<void>((resolve) => after(PAUSE, resolve));
      if (isOver || !(await isOnline()) || isOver) continue;
      isOver = true;
      run();
    }
  }
  void look();
  return () => {
    isOver = true;
  };
}
