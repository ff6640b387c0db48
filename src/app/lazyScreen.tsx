import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { after } from '@/platform/after';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import type { ScreenName } from '@/ui/layout/RouteRow';

import { queryClient } from './queryClient';

type Loaded = typeof import('./lazyScreens');

let loaded: Loaded | undefined;

/** Loads the code of all screens but the first one. */
export async function loadScreens() {
  loaded ??= await import('./lazyScreens');
  return loaded;
}

/** A screen whose code is loaded after the first screen. */
export function lazyScreen(name: ScreenName<Loaded>) {
  // Created again for each try, since `lazy` remembers a request that has failed.
  const createScreen = () => lazy(async () => ({ default: (await loadScreens())[name] }));
  return function LazyScreen() {
    // `lazy` leaves the screen empty for 300 ms, even if its code is loaded already.
    const [Screen] = useState(() => loaded?.[name] ?? createScreen());
    return (
      <Suspense
        fallback={<CustomActivityIndicator loading absoluteFill={false} style={styles.waiting} />}
      >
        <Screen />
      </Suspense>
    );
  };
}

/** The time until the first screen is complete, in milliseconds. Nobody leaves it earlier. */
const PAUSE = 1000;
/** The time between two attempts to load the screens in the background, in milliseconds. */
const RETRY_PAUSE = 5000;

/** Calls `run` as soon as the screens are loaded. Tries again for as long as that fails. */
function whenLoaded(run: (all: Loaded) => void): () => void {
  let cancel = () => {};
  let isWanted = true;
  const attempt = () =>
    loadScreens().then(
      (all) => isWanted && run(all),
      () => isWanted && wait(RETRY_PAUSE),
    );
  const wait = (pause: number) => {
    cancel = after(pause, () => void attempt());
  };
  wait(PAUSE);
  return () => {
    isWanted = false;
    cancel();
  };
}

/** A part of the first screen that loads later, so that it doesn't slow down the start. */
export function laterPart(name: ScreenName<Loaded>) {
  return function LaterPart() {
    const [Part, setPart] = useState(() => loaded?.[name]);
    useEffect(() => (loaded ? undefined : whenLoaded((all) => setPart(() => all[name]))), []);
    return Part && <Part />;
  };
}

/** Loads the other screens before somebody opens one. */
export function prepareLazyScreens() {
  return whenLoaded(({ prepareRooms, prepareHome, prepareProfile }) => {
    prepareRooms(queryClient);
    prepareHome(queryClient);
    prepareProfile(queryClient);
    // The first `toLocaleString` is slow, so it runs before a room opens.
    (0).toLocaleString();
  });
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });
