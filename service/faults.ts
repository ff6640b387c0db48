/** How the next matching requests are answered instead of properly. */
export type Fault = {
  method?: string;
  path?: string;
  times?: number;
  status?: number;
  message?: string;
  body?: unknown;
  delayMs?: number;
  cut?: 'before' | 'after';
};

let faults: Fault[] = [];

export function addFault(fault: Fault) {
  faults.push({ ...fault });
}

export function clearFaults() {
  faults = [];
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
