import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';

import { BlockableArea } from '@/ui/dialogs/BlockableArea';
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
        <TabArea>
          <ScreenGuard>
            <BottomInset isTaken={!isTabBarHidden(options)}>{children}</BottomInset>
          </ScreenGuard>
        </TabArea>
      )}
      tabBar={(props) => <TabBar {...props} />}
    >
      <Tab.Screen name="HomeTab" component={tabs.HomeTab} />
      <Tab.Screen name="ChatbotTab" component={tabs.ChatbotTab} />
      <Tab.Screen name="ProfileTab" component={tabs.ProfileTab} />
    </Tab.Navigator>
  );
}

/** In a browser, tabs that are not shown lie behind the one that is: no key may reach them there. */
const TabArea = ({ children }: { children: ReactNode }) => (
  <BlockableArea isBlocked={!useIsFocused()}>{children}</BlockableArea>
);
