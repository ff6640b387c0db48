import { Row, type RowProps } from './Row';
import { ToggleButton } from './ToggleButton';

type SwitchRowProps = {
  value?: boolean;
  /** Answers quick taps best when it returns nothing. */
  onChange: (value: boolean) => unknown;
} & Omit<RowProps, 'end' | 'role' | 'onPress'>;

/** Something that is on or off. A press anywhere in the row switches it. */
export const SwitchRow = ({ value = false, onChange, ...row }: SwitchRowProps) => (
  <Row
    {...row}
    role="switch"
    aria-checked={value}
    onPress={() => onChange(!value)}
    end={<ToggleButton value={value} />}
  />
);
