import type { ReactElement } from 'react';

/** An element, or what an unmet condition leaves of it. Bare text cannot stand outside of a text. */
export type OptionalElement = ReactElement | false | null | undefined;
