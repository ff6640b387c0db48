import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { answerWith } from '@/api/retired/retired';
import type { RetiredAnswers } from '@/api/retired/RetiredAnswers';
import { layOut, plugIn } from '@/testing/phone';

import { novel, prologue, scripts } from '../../e2e/answers/novel';
import { Service } from '../../e2e/Service';
import { navigationRef } from './navigationRef';
import { queryClient } from './queryClient';

// Lottie's native view does not exist in a test.
jest.mock('lottie-react-native', () => 'LottieView');

/**
 * The app as it runs on a phone, with the service on this machine. Scenarios run in a browser, so
 * they never load a file that has a `.web` twin.
 */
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

let service: Service;

beforeAll(async () => {
  service = await Service.start();
  plugIn(service.port);
  // Here, time passes by itself and React draws when it wants to, as on a phone.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
});
afterAll(async () => {
  queryClient.clear();
  await service.stop();
  // The connection of live updates stays open for one more second, in case another screen needs it.
  await new Promise((resolve) => setTimeout(resolve, 1000));
});

type Drawn = ReturnType<typeof screen.toJSON> | string;

/** Finds texts outside of a `Text`. Each of them would crash the app on a phone. */
function looseTexts(drawn: Drawn | Drawn[], parent = ''): string[] {
  if (!drawn) return [];
  if (Array.isArray(drawn)) return drawn.flatMap((each) => looseTexts(each, parent));
  if (typeof drawn === 'string') return parent === 'Text' ? [] : [`"${drawn}" in ${parent}`];
  return looseTexts(drawn.children ?? [], drawn.type);
}

/**
 * Finds lists inside another scrolling view. Without `nestedScrollEnabled`, that view takes all
 * swipes.
 */
function stuckLists(drawn: Drawn | Drawn[], isInside = false): string[] {
  if (!drawn || typeof drawn === 'string') return [];
  if (Array.isArray(drawn)) return drawn.flatMap((each) => stuckLists(each, isInside));
  const { type, props, children } = drawn;
  const scrolls = type === 'RCTScrollView' && !props.horizontal;
  const own =
    scrolls && isInside && !props.nestedScrollEnabled
      ? [JSON.stringify(props.contentContainerStyle)]
      : [];
  return [...own, ...stuckLists(children ?? [], isInside || scrolls)];
}

const patience = { timeout: 60_000, interval: 5 };

/** Waits until there is an element with this text or label. */
const appears = (text: string) =>
  waitFor(() => {
    layOut(screen.root);
    const found = screen.queryByText(text) ?? screen.queryByLabelText(text);
    if (!found) throw new Error(`"${text}" does not appear`);
    return found;
  }, patience);

test('a person signs in and talks with a character, and every screen opens', async () => {
  let place = 'the start';
  const faults: string[] = [];
  const note = (...words: unknown[]) => faults.push([`${place}:`, ...words].join(' '));
  jest.spyOn(console, 'error').mockImplementation(note);
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'info').mockImplementation();

  // Imported here and not above, since the app calls the service as soon as it is imported.
  const { App } = await import('./App');
  await import('./lazyScreens');

  async function settle() {
    layOut(screen.root);
    await waitFor(() => expect(queryClient.isFetching()).toBe(0), patience);
    layOut(screen.root);
    looseTexts(screen.toJSON()).forEach((text) => note('outside of Text stands', text));
    stuckLists(screen.toJSON()).forEach((style) => note('no swipe scrolls the list', style));
    for (const { queryKey, state } of queryClient.getQueryCache().getAll()) {
      if (state.error instanceof TypeError) note(JSON.stringify(queryKey), state.error.message);
    }
  }

  Object.entries(answers).forEach(([name, answer]) => answerWith(name, answer));
  await service.sdk('login', { answer: { account: 'demo' } });
  await service.replies({ text: 'Noodles, of course.', delayMs: 0 });
  render(<App />);
  fireEvent.press(await appears('已阅读并同意'));
  fireEvent.press(await appears('我知道了'));
  await settle();
  fireEvent.press(await appears('Miho'));
  await settle();
  fireEvent.changeText(await appears('Type a message'), 'What do we eat?');
  fireEvent.press(await appears('Send'));
  await appears('Noodles, of course.');

  for (const [name, params] of Object.entries(screens)) {
    place = name;
    navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } });
    await settle();
    if (navigationRef.getCurrentRoute()?.name !== name) note('does not open');
    navigationRef.goBack();
  }

  place = 'the sheet of hashtags';
  navigationRef.navigate('Gallery', { section: 'Hashtag sheets' });
  fireEvent.press(await appears('TagSelectModal'));
  await settle();
  expect(faults).toEqual([]);
  // Usage events go to the publisher, so they must not contain what a character remembers.
  expect(console.info).toHaveBeenCalledWith('[Screen]', 'ChatbotThreadMemoryEdit', { threadId });
}, 600_000);
