export const groupChatQueryKeys = {
  myGroupChatThreads: () => ['myGroupChatThreads'],
  groupChatThread: (id: string) => ['groupChatThread', id],
  groupChatLastMessage: (id: string) => ['groupChatLastMessage', id],
  groupChatSessionsByThreadId: (id: string) => ['groupChatSessionsByThreadId', id],
  groupChatLastUserMessage: (id: string) => ['groupChatLastUserMessage', id],
  groupChatMessages: (by: { threadId: string }) => ['groupChatMessages', by],
  groupChatUserMessages: (by: { threadId: string }) => ['groupChatUserMessages', by],
  groupChatSession: (by: { groupChatThreadId: string; participantId: string }) => [
    'groupChatSession',
    by,
  ],
  allGroupChatThreads: () => ['groupChatThreads', 'all'],
};
