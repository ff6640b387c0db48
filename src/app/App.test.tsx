import { act } from '@testing-library/react-native/pure';
import { getDefaultStore } from 'jotai';

import type { dormantRoutes } from '@/dormant/routes';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { appears, openScreen, press, runApp, settle, testScreens, write } from '@/testing/runApp';
import { toastSlot } from '@/ui/toasts/toastSlots';

type Screens = ReactNavigation.RootParamList;

const chatbotId = 'seoyun';
const threadId = 'room-seoyun';
const memoryId = 'room-seoyun-memory-01';
const url = 'http://localhost:8080/pages/messages';

/** Each new screen gets a row here. Its parameters name records that exist. */
const screens: Omit<Screens, 'MainTab' | keyof typeof dormantRoutes> = {
  Gallery: { section: 'Confirmations' },

  ChatbotThreadList: { chatbotId },
  HiddenChatbotThreadList: undefined,

  ChatbotThread: { threadId },
  InnerThoughtsList: { chatbotThreadId: threadId },
  ChatbotThreadCreateSceneModal: { threadId },
  ChatbotThreadMemory: { threadId },
  ChatbotThreadMemoryEdit: { threadId, memoryId, summary: 'She sings.', importance: 1 },
  ChatbotThreadMemoryDaily: { threadId, summaryId: memoryId },
  ChatbotThreadBookmarks: { threadId },

  WebView: { url },
  SorrelwickWebView: { url },

  ChatbotSelect: undefined,

  EditProfile: undefined,
  UserProfile: { userId: 'ao' },
  ChatbotSocialProfile: { chatbotId },
  ChatbotVoiceRoom: { chatbotId },
  ChatbotCall: { chatbotId, voiceId: 'calm' },

  IAP: undefined,
  UserInvitationCodeInput: undefined,

  ChatbotCreate: undefined,
  ChatbotEdit: { chatbotId: 'okja' },
  HiddenChatbotList: undefined,
  ChatbotFormPreview: { chatbot: { id: 'okja', name: 'Okja' } },
  HashTagSelect: {},

  UserMultiProfileList: undefined,
  UserMultiProfileForm: { profileId: 'persona-ryuha' },

  Settings: undefined,
  LanguageSetting: undefined,
  Notification: undefined,
  AccountSettings: undefined,
  AccountWithdrawal: undefined,
  ChatbotThreadSetting: { threadId },
  BlockedChatbotList: undefined,
  Notice: undefined,
  NoticeDetail: { noticeId: 'notice-1' },
  RestrictedMode: undefined,
  RestrictedModeSettingsNotAllowed: undefined,
  RestrictedModePasswordRegister: undefined,
  ToggleRestrictedMode: undefined,
  PermissionSettings: undefined,
  ContactUs: undefined,
};

const app = runApp();

test('a person talks with a character', async () => {
  await app.service.replies({ text: 'Noodles, of course.', delayMs: 0 });
  await press('Miho');
  await settle();
  await write('Type a message', 'What do we eat?');
  await press('Send');
  await appears('Noodles, of course.');
});

test.each([
  { kind: 'leads somewhere closes', action: { content: 'View', onPress() {} } },
  { kind: 'only says something stays', action: undefined },
])('a toast that $kind when another tab opens', async ({ action }) => {
  const { get, set } = getDefaultStore();
  act(() => set(toastSlot.show, { message: 'It is ready.', action, duration: 60_000 }));
  await appears('It is ready.');
  await press('Home');
  await settle();
  const { phase = 'leaving' } = get(toastSlot.slot) ?? {};
  expect(phase === 'leaving').toBe(action !== undefined);
  act(() => set(toastSlot.clear));
});

testScreens(screens);

test.each<[keyof Screens, object, object]>([
  ['ChatbotThreadMemoryEdit', { threadId, memoryId, importance: 1 }, { summary: 'She sings.' }],
  ['SelectThreadType', { chatbotId }, { situationDescription: 'We meet in the rain.' }],
  ['ChatbotFormPreview', { type: 'profile' }, { chatbot: { id: 'okja', name: 'Okja' } }],
])('usage events do not tell the publisher the contents of %s', async (name, told, contents) => {
  jest.spyOn(AnalyticsService, 'screen');
  await openScreen(name, { ...told, ...contents });
  expect(AnalyticsService.screen).toHaveBeenCalledWith(name, told);
});
