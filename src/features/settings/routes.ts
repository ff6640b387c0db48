import type { ThreadType } from '@/api/threads/contract';
import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Settings: undefined;
      Developer: { type: 'chatList' | 'groupChatList' };
      LanguageSetting: { visible?: boolean } | undefined;
      Notification: { type?: 'notification' } | undefined;
      LabSetting: { threadType?: ThreadType; inheritThreadTheme?: boolean } | undefined;
      AccountSettings: undefined;
      AccountWithdrawal: undefined;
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
  Developer: { screen: 'DeveloperScreen', presentation: 'slide' },
  LanguageSetting: { screen: 'LanguageSettingScreen' },
  Notification: { screen: 'NotificationScreen' },
  LabSetting: { screen: 'LabSettingScreen' },
  AccountSettings: { screen: 'AccountSettingsScreen' },
  AccountWithdrawal: { screen: 'AccountWithdrawalScreen' },
  ChatbotThreadSetting: { screen: 'ChatbotThreadSettingScreen' },
  BlockedChatbotList: { screen: 'BlockedChatbotListScreen' },
  Notice: { screen: 'NoticeScreen', keepsOnSwipe: true },
  NoticeDetail: { screen: 'NoticeDetailScreen' },
  AppearanceSettings: { screen: 'AppearanceSettingsScreen' },
  RestrictedModeSettingsNotAllowed: { screen: 'RestrictedModeSettingsNotAllowedScreen' },
  RestrictedModePasswordRegister: { screen: 'RestrictedModePasswordRegisterScreen' },
  RestrictedMode: { screen: 'RestrictedModeScreen' },
  ToggleRestrictedMode: { screen: 'ToggleRestrictedModeScreen' },
  PermissionSettings: { screen: 'PermissionSettingsScreen' },
  ContactUs: { screen: 'ContactUsScreen' },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
