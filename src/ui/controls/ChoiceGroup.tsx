import type { ReactNode } from 'react';
import { type KeyDownEvent, Platform, type StyleProp, View, type ViewStyle } from 'react-native';

type ChoiceGroupProps = {
  /** What is chosen here, for those who cannot see the heading. */
  label?: string;
  /** A choice takes effect and closes the menu, so the arrow keys move without choosing. */
  isMenu?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const steps: Record<string, number | undefined> = {
  ArrowDown: 1,
  ArrowRight: 1,
  ArrowUp: -1,
  ArrowLeft: -1,
};

/** Choices of which one holds: `ChoiceRow` or `Radio`. In a browser the arrow keys lead through them. */
export function ChoiceGroup({ label, isMenu = false, style, children }: ChoiceGroupProps) {
  function followArrows(event: KeyDownEvent) {
    const step = steps[event.nativeEvent.key];
    const group = event.currentTarget;
    if (!step || !(group instanceof HTMLElement)) return;
    const choices = [
      ...group.querySelectorAll<HTMLElement>('[role="radio"]:not([aria-disabled="true"])'),
    ];
    const from = choices.findIndex((choice) => choice === document.activeElement);
    if (from < 0) return;
    event.preventDefault();
    const next = choices.at((from + step) % choices.length);
    next?.focus();
    if (!isMenu) next?.click();
  }

  return (
    <View
      {...(Platform.OS === 'web' && { onKeyDown: followArrows })}
      role="radiogroup"
      aria-label={label}
      style={style}
    >
      {children}
    </View>
  );
}
