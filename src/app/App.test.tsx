import { answerWith } from '@/api/retired/retired';
import type { RetiredAnswers } from '@/api/retired/RetiredAnswers';
import { appears, openScreen, press, runApp, settle, testScreens, write } from '@/testing/runApp';

import { novel, prologue, scripts } from '../../e2e/answers/novel';

type Screens = ReactNavigation.RootParamList;

const chatbotId = 'seoyun';
const threadId = 'room-seoyun';
const room = { chatbotId, threadId };
const memory = {
  id: 'room-seoyun-memory-01',
  type: 'SINGLE',
  summary: 'She sings in the shower.',
  importance: 1,
  createdAt: 1,
};
const groupRoom = { threadId: 'group' };
const episode = { novelId: novel.id, episodeId: prologue.id };
const url = 'http://localhost:8080/pages/messages';

/** Each new screen gets a row here. Its parameters name records that exist. */
const screens: { [Name in Exclude<keyof Screens, 'MainTab'>]: Screens[Name] } = {
  Gallery: { section: 'Confirmations' },

  ChatbotThreadList: { chatbotId },
  HiddenChatbotThreadList: undefined,

  ChatbotThread: { threadId },
  InnerThoughtsList: { chatbotThreadId: threadId },
  ChatbotThreadCreateSceneModal: { threadId },
  ChatbotThreadMemory: { threadId },
  ChatbotThreadMemoryEdit: { threadId, memory },
  ChatbotThreadMemoryDaily: { threadId, summaryId: memory.id },
  ChatbotThreadSearchMessage: { threadId },
  ChatbotThreadBookmarks: { threadId },
  ChatbotThreadMessageDetail: { ...room, messageId: 'room-seoyun_0001' },
  BriefMemoryList: { threadId },

  GroupChatCreate: undefined,
  GroupChatThread: groupRoom,
  GroupChatThreadEnter: groupRoom,
  GroupChatUserMessages: groupRoom,
  GroupChatRelationship: { groupChatId: groupRoom.threadId },
  GroupChatThreadSessionList: groupRoom,

  WebView: { url },
  SorrelwickWebView: { url },
  OfferWallWebView: { url },

  ChatbotSelect: undefined,
  OriginalChatbotSelect: undefined,
  ChatbotSetting: undefined,
  BestChallengeChatbotList: undefined,
  TagChatbotList: { tagId: '힐링' },
  UserLikedFirstSituationList: undefined,
  Recommendation: undefined,
  ChatbotRecommendationSetting: undefined,
  SelectThreadType: { chatbotId },

  EditProfile: undefined,
  UserProfile: { userId: 'ao' },
  UserFollowRelationList: { type: 'followers', userId: 'ao' },
  ChatbotSocialProfile: { chatbotId },
  ChatbotContactProfile: { chatbotId, intimacyLevel: 1, statusMessageEditable: true },
  ChatbotComment: { chatbotId },
  ChatbotVoiceRoom: { chatbotId },
  ChatbotCall: { chatbotId, voiceId: 'calm' },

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

  IAP: undefined,
  JamQNAScreen: undefined,
  ReferrerCodeInput: undefined,
  UserInvitationFailed: undefined,
  UserInvitationStart: undefined,
  UserInvitationCodeInput: undefined,
  Roulette: undefined,
  ChatTickets: undefined,
  BenefitFactory: undefined,
  Event: { eventId: 'event' },
  UserRewardPointHistory: undefined,

  ChatbotCreate: undefined,
  ChatbotEdit: { chatbotId: 'okja' },
  ChatbotBackgroundStoryEdit: { chatbotId: 'okja' },
  EditChatbotStatusMessage: { chatbotId: 'okja' },
  HiddenChatbotList: undefined,
  AutoStatusMessageApplication: undefined,
  TranslateField: { chatbotId: 'okja', fieldName: 'name', title: 'Name' },
  ChatbotFormPreview: { chatbot: { id: 'okja', name: 'Okja' } },
  HashTagSelect: {},

  UserMultiProfileList: undefined,
  UserMultiProfileForm: { profileId: 'persona-ryuha' },

  ChatbotNovelDetail: episode,
  ChatbotNovelEpisode: episode,
  ChatbotNovelEpisodeCover: episode,
  ChatbotNovelEpisodeEnding: episode,
  ChatbotNovelEpisodeComment: episode,
  MyNovels: undefined,

  Settings: undefined,
  Developer: { type: 'chatList' },
  LanguageSetting: undefined,
  Notification: undefined,
  LabSetting: undefined,
  AccountSettings: undefined,
  AccountWithdrawal: undefined,
  ChatbotThreadSetting: { threadId },
  BlockedChatbotList: undefined,
  Notice: undefined,
  NoticeDetail: { noticeId: 'notice-1' },
  AppearanceSettings: undefined,
  RestrictedMode: undefined,
  RestrictedModeSettingsNotAllowed: undefined,
  RestrictedModePasswordRegister: undefined,
  ToggleRestrictedMode: undefined,
  PermissionSettings: undefined,
  ContactUs: undefined,
};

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

const app = runApp();

beforeAll(() => Object.entries(answers).forEach(([name, answer]) => answerWith(name, answer)));

test('a person talks with a character', async () => {
  await app.service.replies({ text: 'Noodles, of course.', delayMs: 0 });
  await press('Miho');
  await settle();
  await write('Type a message', 'What do we eat?');
  await press('Send');
  await appears('Noodles, of course.');
});

testScreens(screens);

test('the sheet of hashtags opens', async () => {
  await openScreen('Gallery', { section: 'Hashtag sheets' });
  await press('TagSelectModal');
  await settle();
});

test('usage events go to the publisher, and do not contain what a character remembers', async () => {
  jest.spyOn(console, 'info');
  await openScreen('ChatbotThreadMemoryEdit', { threadId, memory });
  expect(console.info).toHaveBeenCalledWith('[Screen]', 'ChatbotThreadMemoryEdit', { threadId });
});
