import type { LineRequest } from '../group-chats/orderLine';
import type { GroupChatMessage, GroupChatSession, GroupChatThread } from '../group-chats/records';
import { fails, resolves, retired, throwsAtCall } from './retired';

type OfThread = { groupChatThreadId: string };
type OfRoom = { threadId: string };
type OfMessage = OfRoom & { messageId: string };
type Membership = OfThread & { participantId: string };
type PageOf = OfRoom & { cursor: unknown; limitSize: number };
type MessagePage = { messages: GroupChatMessage[]; last?: unknown };
type GetNewest = (room: OfRoom) => Promise<GroupChatMessage | null>;
type ListenNewest = (room: OfRoom, onChange: (message: GroupChatMessage) => void) => () => void;

export const legacyGroupChatApi = retired({
  createGroupChatThread: fails<
    (room: { title: string; chatbotId?: string }) => Promise<{ groupChatThreadId: string }>
  >,
  getGroupChatThreadById: resolves<(id: string) => Promise<GroupChatThread | null>>(null),
  updateGroupChatThread: fails<
    (change: OfThread & { data: Partial<GroupChatThread> }) => Promise<unknown>
  >,
  deleteGroupChatThread: fails<(thread: OfThread) => Promise<unknown>>,
  findAllGroupChatThreads: fails<() => Promise<GroupChatThread[]>>,
  requestGroupChatThreadDynamicLink: fails<(thread: OfThread) => Promise<{ shortLink: string }>>,
  enterGroupChatThread: fails<(entry: OfRoom & { chatbotId?: string }) => Promise<{ id: string }>>,
  leaveGroupChatThread: fails<(room: OfRoom) => Promise<unknown>>,
  isGroupChatThreadExisted: fails,

  findAllSessionsByGroupChatThreadId: fails<(threadId: string) => Promise<GroupChatSession[]>>,
  findGroupChatSession: fails<(of: Membership) => Promise<GroupChatSession | null>>,
  listenGroupChatSession: throwsAtCall<
    (of: Membership, onChange: (session: GroupChatSession | null) => void) => () => void
  >,
  findMyGroupChatSessions: resolves<() => Promise<GroupChatSession[]>>([]),
  getMyGroupChatSessionByThreadId: fails,
  createGroupChatSession: fails<
    (
      member: OfThread & { session: { chatbotId: string; sessionType: 'chatbot' } },
    ) => Promise<unknown>
  >,
  updateGroupChatSession: fails<
    (change: OfThread & { data: Partial<GroupChatSession> }) => Promise<unknown>
  >,
  updateGroupChatSessionRelationship: fails<
    (change: { sessionId: string; relationship: string }) => Promise<unknown>
  >,

  getGroupChatMessagesByThreadId: fails<(page: PageOf) => Promise<MessagePage>>,
  getLastGroupChatMessage: fails<GetNewest>,
  listenLastGroupChatMessage: throwsAtCall<ListenNewest>,
  generateGroupChatMessage: fails<(request: LineRequest) => Promise<unknown>>,
  createGroupChatMessage: fails<
    (message: OfThread & Partial<GroupChatMessage>) => Promise<unknown>
  >,
  createGroupChatEnvironmentMessage: fails<
    (line: OfThread & { message: string }) => Promise<unknown>
  >,
  createGroupChatChatbotMessage: fails<(message: object) => Promise<unknown>>,
  updateGroupChatMessage: fails<
    (change: OfMessage & Partial<GroupChatMessage>) => Promise<unknown>
  >,
  deleteGroupChatMessage: fails<(message: OfMessage) => Promise<unknown>>,

  getGroupChatUserMessagesByThreadId: fails<(page: PageOf) => Promise<MessagePage>>,
  getLastGroupChatUserMessage: fails<GetNewest>,
  listenLastGroupChatUserMessage: throwsAtCall<ListenNewest>,
  createGroupChatUserMessage: fails<(line: OfThread & { message: string }) => Promise<unknown>>,
});
