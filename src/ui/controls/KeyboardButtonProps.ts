import type { IconName } from '@/ui/icons/iconPaths';

export type KeyboardButtonProps = {
  name: IconName;
  label: string;
  onPress: () => unknown;
  /** Its position over the parent. */
  place: { top: number; left?: number; right?: number; alignSelf?: 'center'; zIndex?: number };
};
