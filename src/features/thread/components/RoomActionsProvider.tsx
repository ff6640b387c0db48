import type { ReactNode } from 'react';

import { useMessageActions } from '../hooks/useMessageActions';
import { RoomActionsContext } from './RoomActions';

interface RoomActionsProviderProps {
  onPressDelete: () => void;
  children: ReactNode;
}

/** The one host of a room's menu, dialogs and gestures. */
export function RoomActionsProvider({ onPressDelete, children }: RoomActionsProviderProps) {
  const actions = useMessageActions({ onPressDelete });
  return <RoomActionsContext value={actions}>{children}</RoomActionsContext>;
}
