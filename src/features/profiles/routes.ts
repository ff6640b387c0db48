import type { RouteRow } from '@/ui/layout/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      EditProfile: undefined;
      UserProfile: { userId: string };
      ChatbotSocialProfile: { chatbotId: string };
      ChatbotVoiceRoom: { chatbotId: string; inheritThreadTheme?: boolean };
      ChatbotCall: { chatbotId: string; voiceId: string; from?: string };
    }
  }
}

export const profilesRoutes = {
  EditProfile: { screen: 'EditProfileScreen', presentation: 'slide' },
  UserProfile: { screen: 'UserProfileScreen' },
  ChatbotSocialProfile: {
    screen: 'ChatbotSocialProfileScreen',
  },
  ChatbotVoiceRoom: { screen: 'ChatbotVoicesScreen' },
  ChatbotCall: { screen: 'ChatbotCallScreen', keepsOnSwipe: true },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
