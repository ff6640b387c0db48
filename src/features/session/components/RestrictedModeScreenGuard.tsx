import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAuthUser } from '@/api/session/authState';
import { fixedTexts } from '@/i18n/fixedTexts';
import { Button } from '@/ui/controls/Button';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

type GuardProps = {
  children: ReactNode;
  /** For a part of a screen that has a header of its own. */
  hideHeader?: boolean;
  /** Where there is no screen to go back to. */
  hideButton?: boolean;
};

/** Shows its screen to all but those whose account is in the minor mode. */
export function RestrictedModeScreenGuard({ children, ...page }: GuardProps) {
  return useAuthUser()?.restrictedMode ? <LockPage {...page} /> : children;
}

function LockPage({ hideHeader = false, hideButton = false }: Omit<GuardProps, 'children'>) {
  const navigation = useScreenNavigation();
  const { title, description, note, confirm } = fixedTexts.minorMode;
  const page = (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.disc}>
        <SvgIcon name="lock" size={80} color={Palette.pink._100} />
      </View>
      <ThemedText role="heading" variant="h20" style={styles.text}>
        {title}
      </ThemedText>
      <ThemedText variant="p16" color={Palette.base._50} style={styles.text}>
        {description}
      </ThemedText>
      <ThemedText variant="p14" color={Palette.base._40} style={styles.text}>
        {note}
      </ThemedText>
      {!hideButton && (
        <Button onPress={() => navigation.goBack()} style={styles.button}>
          {confirm}
        </Button>
      )}
    </ScrollView>
  );
  if (hideHeader) return page;
  return (
    <AppearanceSafeArea>
      <ScreenHeader leftComponent={<BackButton />} />
      {page}
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
    backgroundColor: Palette.base._0,
  },
  disc: { marginBottom: 12, padding: 24, borderRadius: 80, backgroundColor: Palette.pink._10 },
  text: { textAlign: 'center' },
  button: { width: '100%', maxWidth: 280, marginTop: 20 },
});
