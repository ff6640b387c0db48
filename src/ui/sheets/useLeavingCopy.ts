import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Phones draw a closed sheet itself until it has slid away. */
export const useLeavingCopy = (_panel: RefObject<ViewInstance | null>) => {};
