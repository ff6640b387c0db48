/**
 * Keys of the query cache. A screen that reads a record and a mutation that changes it meet at the
 * same key, so every key of the shared records is built here. Invalidating a key reaches all keys
 * that begin with it: `chatbotThreads()` refreshes the list, each thread and the threads of a character.
 */

/** Each of these builds the key `[name]`. */
const plainNames = [
  'userAppearanceMode',
  'userSystemAppearanceMode',
  'chatbotThreads',
  'chatbotThreadsInfinite',
  'popularChatbots',
  'chatbotThreadSettings',
  'dailyCheckIn',
  'dailyVideoAds',
  'iapProducts',
  'globalChatbotInstructions',
  'verifiedUsers',
  'myGroupChatThreads',
  'appTheme',
  'chatbotSettingOperation',
  'chatbotSettingDraftsByChatbotId',
  'myAutoStatusMessageApplication',
  'myChatbotContacts',
  'myRecentUpdatedOrAddedChatbotContacts',
  'dailyCheckInOperation',
  'myChatbotNovelInterests',
  'chatbotNovelSetting',
  'notifications',
  'myMultiProfiles',
  'chatbotCategories',
  'userBlockedChatbotsAll',
  'userWallet',
  'getChatbotRecommendations',
  'userLikedSituations',
  'chatbotRecommendationSetting',
  'chatModes',
  'userHasAppearanceMode',
  'restrictedTime',
  'hasNewNotices',
  'surveyBanners',
  'invitationLimit',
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
  'publicChatbotsByTag',
  'myChatbots',
  'myHiddenChatbots',
  'userPoint',
  'listenedUserPoint',
  'contentPoint',
  'globalChatbotInstructionByMode',
  'contentReport',
  'chatbotsByUserId',
  'innerThoughtsByThreadId',
  'groupChatThread',
  'groupChatLastMessage',
  'appThemesByType',
  'groupChatSessionsByThreadId',
  'chatbotNovelsByChatbotId',
  'chatbotNovelById',
  'bestChallengeChatbot',
  'isBlockedUser',
  'chatbotFilterableHashtagsByLanguage',
  'bestChallengeChatbotReport',
  'chatbotThreadCountByChatbotId',
  'chatbotVoices',
  'chatbotNovelInterestsByNovelId',
  'chatbotThreadMemoriesById',
  'myMultiProfile',
  'chatbotCategoryById',
  'latestChatbotThreadScene',
  'chatbotThreadScenes',
  'userBlockedChatbotById',
  'notice',
  'chatModeById',
  'chatbotMessageByCreatedAt',
  'chatbotMessageSuggestions',
  'originalHashtags',
  'groupChatLastUserMessage',
  'threadSurveyByThreadId',
  'chatbotLikedUser',
  'chatbotCovers',
  'chatbotCoverLikedUser',
  'chatbotCoverByChatbotId',
  'chatbotCoverPrologueViewedUser',
  'searchChatbotThreadMessage',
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

type Messages = { threadId: string; orderBy?: string; types?: readonly string[] };
type MessageAddress = { threadId: string; messageId: string };
type Episode = { novelId: string; episodeId: string };
type MyChatbots = { uid: string; sortOption?: string; scope?: string };

/** Each builds its own name and its argument, whole. */
const withFields = {
  originalChatbots: (by: { langCode: string }) => ['originalChatbots', by],
  chatbotMessageById: (by: MessageAddress) => ['chatbotMessageById', by],
  chatbotMessagesFromTo: (by: { threadId: string; from?: number; to?: number }) => [
    'chatbotMessagesFromTo',
    by,
  ],
  userPointTransactions: (by: { uid: string; transactionType: string; languageCode: string }) => [
    'userPointTransactions',
    by,
  ],
  groupChatMessages: (by: { threadId: string }) => ['groupChatMessages', by],
  groupChatUserMessages: (by: { threadId: string }) => ['groupChatUserMessages', by],
  groupChatSession: (by: { groupChatThreadId: string; participantId: string }) => [
    'groupChatSession',
    by,
  ],
  chatbotEpisodesByNovelId: (by: { novelId: string; orderDirectionStr: 'asc' | 'desc' }) => [
    'chatbotEpisodesByNovelId',
    by,
  ],
  chatbotEpisodeScriptsByEpisodeId: (by: Episode) => ['chatbotEpisodeScriptsByEpisodeId', by],
  chatbotNovelsByUserId: (by: { userId: string; isPublic?: boolean }) => [
    'chatbotNovelsByUserId',
    by,
  ],
  chatbotEpisode: (by: Episode) => ['chatbotEpisode', by],
  isChatbotEpisodePaidUser: (by: Episode & { uid: string }) => ['isChatbotEpisodePaidUser', by],
  isChatbotEpisodeViewedUser: (by: Episode & { uid: string }) => ['isChatbotEpisodeViewedUser', by],
  isChatbotEpisodeScriptPaidUser: (by: Episode & { scriptId: string; uid: string }) => [
    'isChatbotEpisodeScriptPaidUser',
    by,
  ],
  bestChallengeChatbots: (by: {
    by: string;
    limit: number;
    category?: readonly string[];
    languageCode?: string;
    visibleLanguageCode?: string;
  }) => ['bestChallengeChatbots', by],
  chatbotHiddenEpisodeSession: (by: Episode) => ['chatbotHiddenEpisodeSession', by],
  chatbotThreadBookmark: (by: { threadId: string; bookmarkSortBy: 'asc' | 'desc' }) => [
    'chatbotThreadBookmark',
    by,
  ],
  unlockedChatbotVoice: (by: { chatbotId: string; voiceId: string; userId: string }) => [
    'unlockedChatbotVoice',
    by,
  ],
  chatTicketHistories: (by: { transactionType: string }) => ['chatTicketHistories', by],
  chatbotThreadMemoryById: (by: { memoryId: string }) => ['chatbotThreadMemoryById', by],
  chatbotThreadMemoriesBySummaryId: (by: { chatbotThreadId: string; summaryId: string }) => [
    'chatbotThreadMemoriesBySummaryId',
    by,
  ],
  chatbotGeneratedScript: (by: { chatbotId: string; scriptId: string; subjectId: string }) => [
    'chatbotGeneratedScript',
    by,
  ],
  myChatbotGeneratedScripts: (by: { chatbotId: string }) => ['myChatbotGeneratedScripts', by],
  chatbotEvent: (by: { chatbotEventId: string }) => ['chatbotEvent', by],
  myChatbotEvents: (by: { chatbotId: string }) => ['myChatbotEvents', by],
  chatbotThreadScene: (by: { threadId: string; sceneId: string }) => ['chatbotThreadScene', by],
  chatbotThreadDisplaySetting: (by: { chatbotThreadId: string }) => [
    'chatbotThreadDisplaySetting',
    by,
  ],
  isLikedFirstSituation: (by: { chatbotId: string }) => ['isLikedFirstSituation', by],
  notices: (by: { limit: number }) => ['notices', by],
  followingUsers: (by: { userId: string }) => ['followingUsers', by],
  followerUsers: (by: { userId: string }) => ['followerUsers', by],
  isFollowingUser: (by: { fromUid: string; toUid: string }) => ['isFollowingUser', by],
  messageFeedback: (by: { messageId: string }) => ['messageFeedback', by],
} satisfies Record<string, (...argument: never[]) => Key>;

/** The keys that follow none of these rules. */
const special = {
  allChatbotThreads: () => ['chatbotThreads', 'all'],
  allGroupChatThreads: () => ['groupChatThreads', 'all'],
  chatbotThread: (threadId: string) => ['chatbotThreads', threadId],
  chatbotThreadsByChatbotId: (by: { userId: string; chatbotId: string }) => [
    'chatbotThreads',
    'byChatbotId',
    by,
  ],
  chatbotSubThreadsBy: (statuses: readonly string[]) => ['chatbotSubThreads', 'by', statuses],
  chatbotSubThread: ({ subThreadId }: { subThreadId: string }) => ['chatbotSubThread', subThreadId],
  publicChatbots: (by: { hashtagName?: string; isOriginal?: boolean }) => ['chatbots', by],
  chatbot: (chatbotId: string) => ['chatbots', chatbotId],
  /**
   * Parts that are left out matter: the key with the thread's id alone holds the messages of its
   * room.
   */
  chatbotMessages: ({ threadId, orderBy, types }: Messages) => [
    'chatbotMessages',
    threadId,
    orderBy,
    types,
  ],
  /** The text in a thread's composer that is not sent yet. */
  unansweredMessages: () => ['unansweredMessages'],
  threadTypingMessage: (threadId: string) => ['threadTypingMessage', threadId],
  nextChatbotMessages: ({ threadId, messageId }: MessageAddress) => [
    ['nextChatbotMessages', threadId, messageId],
  ],
  prevChatbotMessages: ({ threadId, messageId }: MessageAddress) => [
    ['prevChatbotMessages', threadId, messageId],
  ],
  subThreadMessages: ({ subThreadId }: { subThreadId: string }) => [
    'subThreadMessages',
    subThreadId,
  ],
  chatbotThreadLastMessage: (id: string) => ['threadLastMessage', id],
  chatbotSubThreadLastMessage: (id: string) => ['subThreadLastMessage', id],
  myChatbotsBy: (by: MyChatbots) => ['myChatbots', by.uid, by],
  chatbotSituations: ({ chatbotId }: { chatbotId: string }) => ['chatbotSituations', chatbotId],
  chatbotSituation: ({ situationId }: { situationId: string }) => ['chatbotSituation', situationId],
  rewardPoint: (rewardId: string) => ['rewardPoints', rewardId],
  continuousRewardPoint: (id: string) => ['continuousRewardPoints', id],
  chatbotStories: ({ chatbotId }: { chatbotId: string }) => ['chatbotStories', chatbotId],
  chatbotStoryById: ({ chatbotStoryId }: { chatbotStoryId: string }) => [
    'chatbotStory',
    chatbotStoryId,
  ],
  globalChatbotInstructionByIds: (id: string) => ['globalChatbotInstructions', id],
  appThemeById: (themeId: string) => ['appTheme', themeId],
  groupChatRelationship: ({ groupChatSessionId }: { groupChatSessionId: string }) => [
    'groupChatRelationship',
    groupChatSessionId,
  ],
  allChatbotNovels: () => ['chatbotNovels'],
  chatbotCover: (id: string) => ['chatbotCovers', id],
  chatbotSettingsByChatbotId: (chatbotId: string) => ['chatbotSettings', chatbotId],
  chatbotContact: (chatbotId: string, userId?: string) => ['chatbotContact', chatbotId, userId],
  ambassador: (id: string) => ['ambassadors', id],
  chatbotVoice: (chatbotId: string, voiceId: string) => ['chatbotVoice', chatbotId, voiceId],
  chatbotEpisodeComments: ({ novelId, episodeId }: Episode) => [
    'chatbotEpisodeComments',
    novelId,
    episodeId,
  ],
  userChatTicketById: (id: string) => ['userChatTickets', id],
  customerServiceHolidayNoticeSettings: () => ['customerServiceNoticeSetting'],
  variantChatbotMessages: (by: MessageAddress & { variantCollectionName: string }) => [
    'variantChatbotMessages',
    by.threadId,
    by.messageId,
    by.variantCollectionName,
  ],
  messageTestById: (by: { messageTestId: string }) => ['messageTest', by],
} satisfies Record<string, (...argument: never[]) => Key>;

export const queryKeys = { ...plain, ...withId, ...withFields, ...special };

export const hashtagQueryKeys = {
  tag: (tagId: string) => ['tag', tagId],
  tagsByIds: (tagIds: readonly string[] = []) => ['tags', tagIds],
  mostUsedTagsByLanguageCode: (languageCode: string) => ['mostUsedTags', languageCode],
  tagsByName: (tagId: string) => ['tagsByName', tagId],
  mainHashtags: () => ['mainHashtags'],
};
