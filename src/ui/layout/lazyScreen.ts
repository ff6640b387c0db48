import { type ComponentType, lazy } from 'react';

/** A screen whose code loads when it is opened first. */
export const lazyScreen = <Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
) => lazy(async () => ({ default: (await load())[name] }));
