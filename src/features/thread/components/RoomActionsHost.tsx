import type { ReactNode } from 'react';

import { useMessageActions } from '../hooks/useMessageActions';
import { RoomActionsContext } from './RoomActions';

type RoomActionsHostProps = {
  /** Lets the person choose which messages go: `useMessageSelector`. */
  onPressDelete: () => void;
  children: ReactNode;
};

/** The one host of a room's menu, dialogs and gestures. */
export function RoomActionsHost({ onPressDelete, children }: RoomActionsHostProps) {
  const actions = useMessageActions({ onPressDelete });
  return <RoomActionsContext value={actions}>{children}</RoomActionsContext>;
}
