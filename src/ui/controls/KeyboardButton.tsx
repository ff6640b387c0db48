import type { KeyboardButtonProps } from './KeyboardButtonProps';

/** Needed only in browsers. On phones screen readers offer gestures by themselves. */
export const KeyboardButton = (_props: KeyboardButtonProps) => null;
