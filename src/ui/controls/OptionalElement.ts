import type { ReactElement } from 'react';

/**
 * An element, or the result of a condition such as `isOpen && <Icon />`. A plain text would need a
 * `Text` around it.
 */
export type OptionalElement = ReactElement | false | null | undefined;
