/** A prepared failure for the next matching requests. */
export type Fault = {
  method?: string;
  path?: string;
  times?: number;
  status?: number;
  message?: string;
  body?: unknown;
  /** Delays the request, until the faults are cleared at the latest. */
  delayMs?: number;
  cut?: 'before' | 'after';
};

let faults: Fault[] = [];
const held: ((goesOn: boolean) => void)[] = [];

export function addFault(fault: Fault) {
  faults.push({ ...fault });
}

/**
 * Ends all delays. With `goesOn: false` the delayed requests are dropped, because their records
 * were reset.
 */
export function clearFaults({ goesOn = true } = {}) {
  faults = [];
  held.splice(0).forEach((release) => release(goesOn));
}

/** Resolves to whether the request may continue. */
export async function holdBack(delayMs: number): Promise<boolean> {
  return new Promise((resolve) => {
    held.push(resolve);
    setTimeout(resolve, delayMs, true).unref();
  });
}

/** The fault for a request; without `times` it stays until it is cleared. */
export function takeFault(method: string, path: string): Fault | undefined {
  const fault = faults.find(
    (each) =>
      (!each.method || each.method === method) && (!each.path || path.startsWith(each.path)),
  );
  if (fault?.times !== undefined) {
    fault.times -= 1;
    if (fault.times <= 0) faults = faults.filter((each) => each !== fault);
  }
  return fault;
}
