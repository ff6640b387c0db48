/*
 * Hands the dormant routes, each with its parameters, to a shared helper that makes tests of them.
 * The parameters are typed by the route table, so a route that is added there needs an entry here.
 * Fixed answers for retired operations are registered before the tests run. One more test opens a
 * sheet through the gallery.
 */
import { answerWith } from '@/api/retired/retired';
import type { RetiredAnswers } from '@/api/retired/RetiredAnswers';
import { openScreen, press, runApp, settle, testScreens } from '@/testing/runApp';

import { novel, prologue, scripts } from '../../e2e/answers/novel';
import type { dormantRoutes } from './routes';

/**
 * These ids are shared by many entries, so that the screens of one room and of its chatbot agree
 * on the records they ask for.
 */
const chatbotId = 'seoyun';
const threadId = 'room-seoyun';
const room = { chatbotId, threadId };
const groupRoom = { threadId: 'group' };
/**
 * Both ids come from the fixtures that also serve as answers below, so the parameters and the
 * answered records match.
 */
const episode = { novelId: novel.id, episodeId: prologue.id };

/** Their parameters name records that exist. */
const screens: Pick<ReactNavigation.RootParamList, keyof typeof dormantRoutes> = {
  ChatbotBackgroundStoryEdit: { chatbotId: 'okja' },
  TranslateField: { chatbotId: 'okja', fieldName: 'name', title: 'Name' },
  EditChatbotStatusMessage: { chatbotId: 'okja' },
  AutoStatusMessageApplication: undefined,

  ChatbotComment: { chatbotId },
  ChatbotContactProfile: { chatbotId, intimacyLevel: 1, statusMessageEditable: true },

  OriginalChatbotSelect: undefined,
  ChatbotSetting: undefined,
  BestChallengeChatbotList: undefined,
  TagChatbotList: { tagId: '힐링' },
  UserLikedFirstSituationList: undefined,
  Recommendation: undefined,
  ChatbotRecommendationSetting: undefined,

  BenefitFactory: undefined,
  Roulette: undefined,
  ChatTickets: undefined,
  OfferWallWebView: { url: 'http://localhost:8080/pages/messages' },
  Event: { eventId: 'event' },
  UserRewardPointHistory: undefined,
  JamQNAScreen: undefined,
  ReferrerCodeInput: undefined,
  UserInvitationFailed: undefined,
  UserInvitationStart: undefined,

  UserFollowRelationList: { type: 'followers', userId: 'ao' },
  SelectThreadType: { chatbotId },

  GroupChatThread: groupRoom,
  GroupChatThreadEnter: groupRoom,
  GroupChatCreate: undefined,
  GroupChatUserMessages: groupRoom,
  GroupChatRelationship: { groupChatId: groupRoom.threadId },
  GroupChatThreadSessionList: groupRoom,

  ChatbotNovelEpisode: episode,
  ChatbotNovelEpisodeCover: episode,
  ChatbotNovelEpisodeEnding: episode,
  ChatbotNovelEpisodeComment: episode,
  ChatbotNovelDetail: episode,
  MyNovels: undefined,

  ChatbotSubThread: { subThreadId: 'sub-thread' },
  ChatbotSubThreadHistory: { chatbotId },
  ChatbotSceneCreate: { threadId },
  ChatbotThreadSceneList: { threadId },
  ChatbotSceneDetail: { threadId, sceneId: 'scene' },
  ChatbotScriptList: room,
  ChatbotScriptCreate: room,
  ChatbotEventList: room,
  ChatbotEventEditor: { chatbotId, mode: 'create', scope: 'PRIVATE' },
  ChatbotEventDetail: {},
  ChatbotEventReorderScreen: { chatbotId, type: 'public' },

  Developer: { type: 'chatList' },
  LabSetting: undefined,
  AppearanceSettings: undefined,

  ChatbotThreadSearchMessage: { threadId },
  ChatbotThreadMessageDetail: { ...room, messageId: 'room-seoyun_0001' },
  BriefMemoryList: { threadId },
};

/**
 * `as const` keeps the session type a literal instead of a string, but it also makes the array
 * readonly. The answer below therefore gets a copy, which is mutable again.
 */
const sessions = [{ id: 'seoyun', chatbotId, sessionType: 'chatbot' }] as const;

/** Without these answers, the screens of retired operations would only say that there is nothing. */
const answers: RetiredAnswers = {
  getNovelById: novel,
  getEpisodesByNovelId: [prologue],
  getChatbotEpisode: prologue,
  getScriptsByEpisodeId: scripts,
  getIsChatbotEpisodePaidUser: true,
  getGroupChatThreadById: { id: 'group', title: 'Rain', userSessionCount: 1 },
  findAllSessionsByGroupChatThreadId: [...sessions],
  getGroupChatMessagesByThreadId: {
    messages: [{ id: 'a', chatbotId, type: 'assistant', message: 'Hi', createdAt: 1 }],
  },
};

runApp();

// The type of `answers` has already checked each name against its answer; `Object.entries` widens
// the names to plain strings.
beforeAll(() => Object.entries(answers).forEach(([name, answer]) => answerWith(name, answer)));

// This call runs while Jest collects the tests, so before `beforeAll`. The answers are in place
// when the tests run, but not yet here.
testScreens(screens);

// There is no expectation in this test: it relies on its steps to throw if the section can't be
// opened or the button can't be pressed.
test('the sheet of hashtags opens', async () => {
  await openScreen('Gallery', { section: 'Hashtag sheets' });
  await press('TagSelectModal');
  await settle();
});
