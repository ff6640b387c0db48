import { View, type ViewProps } from 'react-native';

import { type AnnouncedRole, liveRegions } from '@/ui/text/liveRegions';

type AnnouncedBoxProps = {
  role?: AnnouncedRole;
} & Omit<ViewProps, 'role' | 'aria-live' | 'collapsable'>;

/** Screen readers say what appears in it. A `ThemedText` with one of the roles needs no box. */
export const AnnouncedBox = ({ role = 'status', ...view }: AnnouncedBoxProps) => (
  <View {...view} role={role} aria-live={liveRegions[role]} collapsable={false} />
);
