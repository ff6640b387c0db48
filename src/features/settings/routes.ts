import { comingScreen } from '@/ui/layout/comingScreen';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Settings: undefined;
      Developer: { type: 'chatList' | 'groupChatList' };
      LanguageSetting: { visible?: boolean } | undefined;
      Notification: { type?: 'notification' } | undefined;
      LabSetting: { threadType?: string; inheritThreadTheme?: boolean } | undefined;
      AccountSettings: undefined;
      ChatbotThreadSetting: { threadId: string };
      BlockedChatbotList: undefined;
      Notice: { noticeId?: string } | undefined;
      NoticeDetail: { noticeId: string };
      AppearanceSettings: undefined;
      RestrictedModeSettingsNotAllowed: undefined;
      RestrictedModePasswordRegister: undefined;
      RestrictedMode: undefined;
      ToggleRestrictedMode: undefined;
      PermissionSettings: undefined;
      ContactUs: undefined;
    }
  }
}

export const settingsRoutes = {
  Settings: {
    screen: 'SettingsScreen',
    presentation: 'slide',
  },
  Developer: { screen: comingScreen('chatting'), presentation: 'slide' },
  LanguageSetting: { screen: comingScreen('app.TranslateFieldScreen.languageModal.title') },
  Notification: { screen: comingScreen('ui.notice') },
  LabSetting: { screen: comingScreen('app.labs.menu.title') },
  AccountSettings: { screen: comingScreen('settings.account_management') },
  ChatbotThreadSetting: { screen: comingScreen('appthemesettingscreen.title') },
  BlockedChatbotList: { screen: comingScreen('settings.blocked_chatbot_management') },
  Notice: { screen: comingScreen('web.notice.title'), keepsOnSwipe: true },
  NoticeDetail: { screen: comingScreen('web.notice.title') },
  AppearanceSettings: { screen: comingScreen('settings.appearancescreen.title') },
  RestrictedModeSettingsNotAllowed: { screen: comingScreen('settings') },
  RestrictedModePasswordRegister: { screen: comingScreen('settings') },
  RestrictedMode: { screen: comingScreen('settings') },
  ToggleRestrictedMode: { screen: comingScreen('settings') },
  PermissionSettings: { screen: comingScreen('system.accessPermission.title') },
  ContactUs: { screen: comingScreen('jamqnascreen.title') },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
