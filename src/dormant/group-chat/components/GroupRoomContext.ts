import { createContext, use } from 'react';

import type { GroupChatMessage, GroupChatSession } from '@/api/group-chats/records';

type GroupRoom = {
  /** The signed-in person as a member of the room. Undefined until this is loaded. */
  session?: GroupChatSession | null;
  openMenu: (message: GroupChatMessage) => void;
  stopLine: (message: GroupChatMessage) => Promise<unknown>;
  report: (message: GroupChatMessage) => Promise<unknown>;
};

/** Everything that the messages of a room share: the session, and the menus, dialogs and requests. */
export const GroupRoomContext = createContext<GroupRoom | null>(null);

export function useGroupRoom(): GroupRoom {
  const room = use(GroupRoomContext);
  if (!room) throw new Error('useGroupRoom needs a GroupRoomContext above it');
  return room;
}
