const PAUSE = 60;

/** How many seconds a person has to wait after a video before the next one brings jam. */
export function videoPause(lastRewardedAt: string | number | undefined, now: number): number {
  const passed = Math.floor((now - new Date(lastRewardedAt ?? 0).getTime()) / 1000);
  // The clocks of the phone and the service may differ.
  return Math.min(PAUSE, Math.max(0, PAUSE - passed)) || 0;
}
