import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Settings: undefined;
      LanguageSetting: { visible?: boolean } | undefined;
      Notification: { type?: 'notification' } | undefined;
      AccountSettings: undefined;
      AccountWithdrawal: undefined;
      ChatbotThreadSetting: { threadId: string };
      BlockedChatbotList: undefined;
      Notice: { noticeId?: string } | undefined;
      NoticeDetail: { noticeId: string };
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
  LanguageSetting: { screen: 'LanguageSettingScreen' },
  Notification: { screen: 'NotificationScreen' },
  AccountSettings: { screen: 'AccountSettingsScreen' },
  AccountWithdrawal: { screen: 'AccountWithdrawalScreen' },
  ChatbotThreadSetting: { screen: 'ChatbotThreadSettingScreen' },
  BlockedChatbotList: { screen: 'BlockedChatbotListScreen' },
  Notice: { screen: 'NoticeScreen', keepsOnSwipe: true },
  NoticeDetail: { screen: 'NoticeDetailScreen' },
  RestrictedModeSettingsNotAllowed: { screen: 'RestrictedModeSettingsNotAllowedScreen' },
  RestrictedModePasswordRegister: { screen: 'RestrictedModePasswordRegisterScreen' },
  RestrictedMode: { screen: 'RestrictedModeScreen' },
  ToggleRestrictedMode: { screen: 'ToggleRestrictedModeScreen' },
  PermissionSettings: { screen: 'PermissionSettingsScreen' },
  ContactUs: { screen: 'ContactUsScreen' },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
