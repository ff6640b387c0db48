import type { KeyboardButtonProps } from './KeyboardButtonProps';

/** A phone's screen reader offers what fingers do by itself. */
export const KeyboardButton = (_props: KeyboardButtonProps) => null;
