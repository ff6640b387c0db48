/**
 * Query keys of the records that several folders read or change; the others stand in the
 * `queryKeys.ts` of their record. A screen that reads a record and a mutation that changes it meet at
 * the same key. Invalidating a key reaches all keys that begin with it: `chatbotThreads()` refreshes
 * the list, each thread and the threads of a character. Many keys here belong to what is shut down, and
 * have no reader today.
 */

/** Each of these builds the key `[name]`. */
const plainNames = [
  'chatbotThreads',
  'chatbotThreadsInfinite',
  'dailyCheckIn',
  'appTheme',
  'userWallet',
  'pinnedChatbotThreads',
  'iapSettings',
  'dailyCheckInWeekly',
  'continuousDailyCheckIn',
  'chattingSettings',
  'recommendedChatbots',
  'chatbotFilterableHashtags',
  'popularUserChatbotNovels',
  'recentlyApprovedUserChatbotNovels',
  'exploreTabSettings',
  'myPurchaseReports',
  'getIPAddress',
  'getLocation',
  'userFavoriteCharacterSettings',
] as const;

/** Each builds its own name and an id: the one that the name speaks of. */
const namesWithId = [
  'user',
  'listenedUserPoint',
  'contentReport',
  'appThemesByType',
  'chatbotCategoryById',
  'chatbotMessageByCreatedAt',
  'chatbotMessageSuggestions',
  'originalHashtags',
  'threadSurveyByThreadId',
  'chatbotLikedUser',
  'chatbotCovers',
  'chatbotCoverLikedUser',
  'chatbotCoverByChatbotId',
  'chatbotCoverPrologueViewedUser',
  'chatbotVoiceStats',
  'userChatTicketsByType',
  'chatbotsByHashtag',
  'chatbotThreadUserProfile',
  'isChatbotCommunityApplicant',
  'importantChatbotThreadMemoriesById',
  'isNoticeViewedUser',
  'listenNoticeViewedUser',
  'latestNotice',
  'listenChatbotGeneratedScript',
  'chatbotThreadSceneStartMessage',
  'isChatbotThreadExisted',
  'isGroupChatThreadExisted',
  'chatModeTypeById',
  'chatModeTypesByModeId',
  'customResponseSetting',
  'latestChatbotThought',
  'allChatbotThoughts',
  'localisedString',
] as const;

type Key = readonly unknown[];

const buildersFor = <Name extends string, Builder>(
  names: readonly Name[],
  builderOf: (name: Name) => Builder,
) => Object.fromEntries(names.map((name) => [name, builderOf(name)])) as Record<Name, Builder>;

const plain = buildersFor(plainNames, (name) => (): Key => [name]);
const withId = buildersFor(namesWithId, (name) => (id: string): Key => [name, id]);

type MessageAddress = { threadId: string; messageId: string };

/** The keys that follow none of these rules. */
const special = {
  chatbotThread: (threadId: string) => [...plain.chatbotThreads(), threadId],
  chatbotThreadsByChatbotId: (by: { userId: string; chatbotId: string }) => [
    ...plain.chatbotThreads(),
    'byChatbotId',
    by,
  ],
  chatbot: (chatbotId: string) => ['chatbots', chatbotId],
  /** Where a room leaves word of a reply that has not come, for the list of rooms. */
  unansweredMessages: () => ['unansweredMessages'],
  chatbotMessageById: (by: MessageAddress) => ['chatbotMessageById', by],
  prevChatbotMessages: ({ threadId, messageId }: MessageAddress) => [
    ['prevChatbotMessages', threadId, messageId],
  ],
  chatbotThreadLastMessage: (id: string) => ['threadLastMessage', id],
  chatbotSubThreadLastMessage: (id: string) => ['subThreadLastMessage', id],
  continuousRewardPoint: (id: string) => ['continuousRewardPoints', id],
  chatbotStoryById: ({ chatbotStoryId }: { chatbotStoryId: string }) => [
    'chatbotStory',
    chatbotStoryId,
  ],
  globalChatbotInstructionByIds: (id: string) => ['globalChatbotInstructions', id],
  appThemeById: (themeId: string) => [...plain.appTheme(), themeId],
  groupChatRelationship: ({ groupChatSessionId }: { groupChatSessionId: string }) => [
    'groupChatRelationship',
    groupChatSessionId,
  ],
  allChatbotNovels: () => ['chatbotNovels'],
  chatbotCover: (id: string) => ['chatbotCovers', id],
  ambassador: (id: string) => ['ambassadors', id],
  userChatTicketById: (id: string) => ['userChatTickets', id],
  customerServiceHolidayNoticeSettings: () => ['customerServiceNoticeSetting'],
} satisfies Record<string, (...argument: never[]) => Key>;

export const queryKeys = { ...plain, ...withId, ...special };
