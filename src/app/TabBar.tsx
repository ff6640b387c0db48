import type { BottomTabBarProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useSetAtom } from 'jotai';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAuthUserId } from '@/api/session/authState';
import { UserIcon } from '@/entities/person/UserIcon';
import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { PrimitiveColorsMapping } from '@/ui/theme/colorTokens';
import { closeToastsWithAction } from '@/ui/toasts/toastSlots';

import { laterPart } from './lazyScreen';
import type { TabParamList } from './tabs';

const UnreadDot = laterPart('UnreadDot');

/** The bar is always light, even in dark mode. */
const colors = PrimitiveColorsMapping.light;

/** The least space below the labels. */
const LEAST_SPACE = 16;

/** A tab can hide the bar, for example to show buttons in its place. */
export function isTabBarHidden({ tabBarStyle }: BottomTabNavigationOptions): boolean {
  const { display } = (StyleSheet.flatten(tabBarStyle) ?? {}) as ViewStyle;
  return display === 'none';
}

export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { translations } = useTranslations();
  const uid = useAuthUserId();
  const { bottom } = useSafeAreaInsets();
  const closeToasts = useSetAtom(closeToastsWithAction);
  // The cleanup runs when another tab opens.
  useEffect(() => closeToasts, [closeToasts, state.index]);

  const items: Record<
    keyof TabParamList,
    { label: string; icon: (color: string, isFocused: boolean) => ReactNode }
  > = {
    HomeTab: {
      label: translations.home,
      icon: (color) => <SvgIcon name="home" size={24} color={color} />,
    },
    ChatbotTab: {
      label: translations.chatting,
      icon: (color) => <SvgIcon name="message-heart" size={24} color={color} />,
    },
    ProfileTab: {
      label: fixedTexts.tabs.profile,
      icon: (_color, isFocused) => (
        <View>
          <UserIcon uid={uid} size={24} containerStyle={!isFocused && styles.faint} />
          <UnreadDot />
        </View>
      ),
    },
  };

  const { options = {} } = descriptors[state.routes[state.index]?.key ?? ''] ?? {};
  if (isTabBarHidden(options)) return null;

  function press({ key, name }: (typeof state.routes)[number], isFocused: boolean) {
    // The lists of an open tab listen to this, and lead to their top.
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: key,
      canPreventDefault: true,
    });
    if (!isFocused && !defaultPrevented) navigation.navigate(name);
  }

  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: Math.max(bottom, LEAST_SPACE) }]}>
      {state.routes.map((route, index) => {
        const { label, icon } = items[route.name as keyof TabParamList];
        const isFocused = state.index === index;
        const color = colors[isFocused ? 'base-grayscale-icon' : 'text-grayscale-tertiary'];
        return (
          <Touchable
            key={route.key}
            role="tab"
            aria-selected={isFocused}
            style={styles.item}
            onPress={() => press(route, isFocused)}
          >
            {icon(color, isFocused)}
            <ThemedText variant="p10" color={color} style={styles.label}>
              {label}
            </ThemedText>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: colors['base-grayscale-medium'],
    backgroundColor: colors['base-grayscale-background'],
  },
  // Chinese characters are taller than other letters.
  label: { lineHeight: 14 },
  faint: { opacity: 0.3 },
  item: { flex: 1, alignItems: 'center', gap: 4 },
});
