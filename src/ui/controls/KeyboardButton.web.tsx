import { type CSSProperties, useState } from 'react';

import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useAppearance } from '@/ui/theme/useAppearance';
import type { KeyboardButtonProps } from './KeyboardButtonProps';

/**
 * Does for keyboards and screen readers what fingers do with a gesture. It shows while it has the
 * focus; pointers reach what lies below it. The browser's own button, since each message has one.
 */
export function KeyboardButton({ name, label, onPress, place }: KeyboardButtonProps) {
  const { tokens } = useAppearance();
  const [isFocused, setFocused] = useState(false);
  return (
    <button
      type="button"
      aria-label={label}
      onClick={() => void onPress()}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={{
        ...circle,
        ...place,
        opacity: isFocused ? 1 : 0,
        backgroundColor: tokens['base-grayscale-background'],
      }}
    >
      {isFocused && <SvgIcon name={name} size={18} />}
    </button>
  );
}

const circle: CSSProperties = {
  position: 'absolute',
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  width: 28,
  height: 28,
  padding: 0,
  border: 0,
  borderRadius: 14,
  pointerEvents: 'none',
};
