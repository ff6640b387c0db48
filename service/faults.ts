/** What happens to matching requests. Without `times`, it happens until the faults are cleared. */
export type Fault = {
  method?: string;
  /** The beginning of the path. */
  path?: string;
  times?: number;
  status?: number;
  message?: string;
  body?: unknown;
  /** The request waits for this time, but only until the faults are cleared. */
  delayMs?: number;
  /** The connection breaks, either before the service has done what was asked, or after that. */
  cut?: 'before' | 'after';
};

let faults: Fault[] = [];
const held: ((goesOn: boolean) => void)[] = [];

export function addFault(fault: Fault) {
  faults.push({ ...fault });
}

/**
 * Removes all faults and ends all delays. `goesOn: false` drops the delayed requests, since the records
 * that they asked for were reset.
 */
export function clearFaults({ goesOn = true } = {}) {
  faults = [];
  held.splice(0).forEach((release) => release(goesOn));
}

/** Resolves to true if the request may continue. */
export async function holdBack(delayMs: number): Promise<boolean> {
  return new Promise((resolve) => {
    held.push(resolve);
    setTimeout(resolve, delayMs, true).unref();
  });
}

/** Returns the fault for a request. */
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
