import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import type { ScreenName } from '@/ui/layout/RouteRow';

import { queryClient } from './queryClient';

type Loaded = typeof import('./lazyScreens');

let loaded: Loaded | undefined;

async function load() {
  loaded ??= await import('./lazyScreens');
  return loaded;
}

/** A screen whose code is loaded after the first screen. */
export function lazyScreen(name: ScreenName<Loaded>) {
  const Waiting = lazy(async () => ({ default: (await load())[name] }));
  return function LazyScreen() {
    // `lazy` leaves the screen empty for 300 ms even when its code is loaded already.
    const [Screen] = useState(() => loaded?.[name] ?? Waiting);
    return (
      <Suspense
        fallback={<CustomActivityIndicator loading absoluteFill={false} style={styles.waiting} />}
      >
        <Screen />
      </Suspense>
    );
  };
}

/** The first screen is complete by then, and nobody leaves it earlier. */
const PAUSE = 1000;

/** A part of the app that waits for the first screen, and takes no time from it. */
export function laterPart(name: ScreenName<Loaded>) {
  return function LaterPart() {
    const [Part, setPart] = useState(() => loaded?.[name]);
    useEffect(() => {
      if (loaded) return undefined;
      const timer = setTimeout(() => void load().then((all) => setPart(() => all[name])), PAUSE);
      return () => clearTimeout(timer);
    }, []);
    return Part && <Part />;
  };
}

/** Loads the other screens in advance, before somebody opens one. */
export function prepareLazyScreens() {
  const timer = setTimeout(() => {
    void load().then(({ prepareHome, prepareProfile }) => {
      prepareHome(queryClient);
      prepareProfile(queryClient);
    });
    // The first `toLocaleString` is slow, so it runs before a room opens.
    (0).toLocaleString();
  }, PAUSE);
  return () => clearTimeout(timer);
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });
