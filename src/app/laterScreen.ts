import { type ComponentType, lazy } from 'react';

const load = () => import('./laterScreens');

type Loaded = Awaited<ReturnType<typeof load>>;

type LaterScreenName = {
  [Name in keyof Loaded]: Loaded[Name] extends ComponentType ? Name : never;
}[keyof Loaded];

/** A screen whose code comes after the first one. */
export const laterScreen = (name: LaterScreenName) =>
  lazy(async () => ({ default: (await load())[name] }));

/** Long enough for the first screen to stand, and shorter than anybody takes to leave it. */
const PAUSE = 1000;

/** Fetches the other screens before somebody opens one. */
export function loadLaterScreens() {
  const timer = setTimeout(() => void load(), PAUSE);
  return () => clearTimeout(timer);
}
