import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** Leaves the bottom of the screen to this tab, for as long as it is the one shown. */
export function useTabBarHidden(isHidden: boolean) {
  const navigation = useNavigation<BottomTabNavigationProp<Record<string, undefined>>>();
  useLayoutEffect(
    () => navigation.setOptions({ tabBarStyle: { display: isHidden ? 'none' : 'flex' } }),
    [navigation, isHidden],
  );
}
