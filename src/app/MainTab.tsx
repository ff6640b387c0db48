import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';

import { BottomInset } from '@/ui/layout/BottomInset';

import { prepareLazyScreens } from './lazyScreen';
import { ScreenGuard } from './ScreenGuard';
import { isTabBarHidden, TabBar } from './TabBar';
import { type TabParamList, tabs } from './tabs';

const Tab = createBottomTabNavigator<TabParamList>();

/** Home, chats and the person's own profile; back returns to the tab seen before. */
export function MainTab() {
  useEffect(prepareLazyScreens, []);
  return (
    <Tab.Navigator
      initialRouteName="ChatbotTab"
      backBehavior="history"
      screenOptions={{ headerShown: false }}
      screenLayout={({ children, options }) => (
        <ScreenGuard>
          <BottomInset isTaken={!isTabBarHidden(options)}>{children}</BottomInset>
        </ScreenGuard>
      )}
      tabBar={(props) => <TabBar {...props} />}
    >
      <Tab.Screen name="HomeTab" component={tabs.HomeTab} />
      <Tab.Screen name="ChatbotTab" component={tabs.ChatbotTab} />
      <Tab.Screen name="ProfileTab" component={tabs.ProfileTab} />
    </Tab.Navigator>
  );
}
