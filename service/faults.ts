/** How the next matching requests are answered instead of properly. */
export type Fault = {
  method?: string;
  path?: string;
  times?: number;
  status?: number;
  message?: string;
  body?: unknown;
  /** The request waits so long, at the most until the faults are cleared. */
  delayMs?: number;
  cut?: 'before' | 'after';
};

let faults: Fault[] = [];
const held: ((goesOn: boolean) => void)[] = [];

export function addFault(fault: Fault) {
  faults.push({ ...fault });
}

/** What was held back goes on at once, or not at all when the records it was meant for have gone. */
export function clearFaults({ goesOn = true } = {}) {
  faults = [];
  held.splice(0).forEach((release) => release(goesOn));
}

/** Tells whether the request may go on. */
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
