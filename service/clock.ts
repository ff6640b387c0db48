let shift = 0;

/** The service's time, which scenarios may set; it runs on from there. */
export const now = () => Date.now() + shift;

export function setNow(time: number | undefined) {
  shift = time === undefined ? 0 : time - Date.now();
}
