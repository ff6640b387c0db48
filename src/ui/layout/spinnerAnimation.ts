import type { AnimationObject } from 'lottie-react-native';
import type { ComponentType } from 'react';

import { CDN_ANIMATION_URL } from '@/platform/settings';

export interface LoopProps {
  animation: AnimationObject;
  size: number;
}

interface Loaded {
  animation: AnimationObject;
  Loop: ComponentType<LoopProps>;
}

let loaded: Loaded | null = null;
let isLoading = false;
const listeners = new Set<() => void>();

async function load() {
  if (loaded || isLoading) return;
  isLoading = true;
  try {
    const answer = await fetch(`${CDN_ANIMATION_URL}loading.json`);
    if (!answer.ok) return;
    const animation = (await answer.json()) as AnimationObject;
    // The player is heavier than most screens, so it comes with the first spinner.
    const { Loop } = await import('./Loop');
    loaded = { animation, Loop };
    for (const listener of listeners) listener();
  } catch {
    // The platform's own spinner goes on turning, and the next spinner tries again.
  } finally {
    isLoading = false;
  }
}

/** For `useSyncExternalStore`: the first spinner on the screen fetches the animation. */
export const spinnerAnimation = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    void load();
    return () => listeners.delete(listener);
  },
  current: () => loaded,
};

interface Shape {
  ty: string;
  it?: Shape[];
}

const channelsOf = (color: string) =>
  [1, 3, 5].map((start) => parseInt(color.slice(start, start + 2), 16) / 255);

/** The animation with every line and area of one layer in `color`, which is "#" and six digits. */
export function recolored(animation: AnimationObject, layerName: string, color: string) {
  const paint = (shape: Shape): Shape => ({
    ...shape,
    ...(shape.it && { it: shape.it.map(paint) }),
    ...((shape.ty === 'fl' || shape.ty === 'st') && { c: { a: 0, k: [...channelsOf(color), 1] } }),
  });
  const layers = animation.layers.map((layer) =>
    layer.nm === layerName ? { ...layer, shapes: layer.shapes?.map(paint) } : layer,
  );
  return { ...animation, layers };
}
