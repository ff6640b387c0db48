import type { RefObject } from 'react';
import { Platform, type TextInputInstance, View, type ViewProps } from 'react-native';

import { keepTextFocus } from '@/ui/taps/keepTextFocus';

import { startTyping } from './startTyping';
import { useGrowingField } from './useGrowingField';

type FieldBoxProps = {
  field: RefObject<TextInputInstance | null>;
  disabled: boolean;
} & ViewProps;

/** A tap anywhere in the box puts the cursor into its text field. */
export function FieldBox({ field, disabled, ...view }: FieldBoxProps) {
  useGrowingField(field);

  function type() {
    if (!disabled && field.current) startTyping(field.current);
  }

  // In browsers, the touch also ends here if the finger was drawn over the box. A click is a tap.
  const browserHabits = {
    onMouseDown: keepTextFocus,
    onClick(event: { stopPropagation: () => void }) {
      // On phones, the box handles the touch. In browsers, a card around it would be pressed, too.
      event.stopPropagation();
      type();
    },
  };

  return (
    <View
      {...view}
      onStartShouldSetResponder={() => !disabled}
      {...(Platform.OS === 'web' ? browserHabits : { onResponderRelease: type })}
    />
  );
}
