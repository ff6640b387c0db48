import { type ComponentType, lazy, useState } from 'react';

import { queryClient } from './queryClient';

type Loaded = typeof import('./lazyScreens');

type LazyScreenName = {
  [Name in keyof Loaded]: Loaded[Name] extends ComponentType ? Name : never;
}[keyof Loaded];

let loaded: Loaded | undefined;

async function load() {
  loaded ??= await import('./lazyScreens');
  return loaded;
}

/** A screen whose code comes after the first one. */
export function lazyScreen(name: LazyScreenName) {
  const Waiting = lazy(async () => ({ default: (await load())[name] }));
  return function LazyScreen() {
    // React leaves a screen empty for 300 ms once it has waited, even when its code is there already.
    const [Screen] = useState(() => loaded?.[name] ?? Waiting);
    return <Screen />;
  };
}

/** Long enough for the first screen to stand, and shorter than anybody takes to leave it. */
const PAUSE = 1000;

/** Does what takes long at the first time before somebody opens another screen. */
export function prepareLazyScreens() {
  const timer = setTimeout(() => {
    void load().then(({ prepareHome }) => prepareHome(queryClient));
    // A browser reads up on how numbers are written, and a room begins with one.
    (0).toLocaleString();
  }, PAUSE);
  return () => clearTimeout(timer);
}
