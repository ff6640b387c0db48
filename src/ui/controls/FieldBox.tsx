import type { RefObject } from 'react';
import { Platform, type TextInput, View, type ViewProps } from 'react-native';

import { keepTextFocus } from './keepTextFocus';

type FieldBoxProps = {
  field: RefObject<TextInput | null>;
  disabled: boolean;
} & ViewProps;

/** A press anywhere in the box focuses its text field. */
export function FieldBox({ field, disabled, ...view }: FieldBoxProps) {
  return (
    <View
      {...view}
      {...(Platform.OS === 'web' && { onMouseDown: keepTextFocus })}
      onStartShouldSetResponder={() => !disabled}
      onResponderRelease={() => field.current?.focus()}
    />
  );
}
