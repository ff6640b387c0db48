import type { dormantRoutes } from '@/dormant/routes';
import { appears, openScreen, press, runApp, settle, testScreens, write } from '@/testing/runApp';

type Screens = ReactNavigation.RootParamList;

const chatbotId = 'seoyun';
const threadId = 'room-seoyun';
const memory = {
  id: 'room-seoyun-memory-01',
  type: 'SINGLE',
  summary: 'She sings in the shower.',
  importance: 1,
  createdAt: 1,
};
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
  ChatbotThreadMemoryEdit: { threadId, memory },
  ChatbotThreadMemoryDaily: { threadId, summaryId: memory.id },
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

testScreens(screens);

test('usage events go to the publisher, and do not contain what a character remembers', async () => {
  jest.spyOn(console, 'info');
  await openScreen('ChatbotThreadMemoryEdit', { threadId, memory });
  expect(console.info).toHaveBeenCalledWith('[Screen]', 'ChatbotThreadMemoryEdit', { threadId });
});
