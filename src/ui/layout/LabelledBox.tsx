import { View, type ViewProps } from 'react-native';

type LabelledBoxProps = {
  label: string | undefined;
} & Omit<ViewProps, 'aria-label' | 'collapsable'>;

/**
 * Screen readers say the label in place of what is drawn inside. Android leaves out boxes that draw
 * nothing themselves, and their words with them, unless they say that they count.
 */
export const LabelledBox = ({ label, role = 'img', ...view }: LabelledBoxProps) => (
  <View {...view} role={role} aria-label={label} collapsable={false} />
);
