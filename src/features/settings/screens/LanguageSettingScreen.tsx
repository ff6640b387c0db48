import { ScrollView, StyleSheet, View } from 'react-native';

import { useUpdateUserMutation } from '@/api/users/mutations';
import { LanguagePointAmountText } from '@/entities/wallet/LanguagePointAmountText';
import { getLanguageCodeList, type LanguageCode } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { LanguageRows } from '@/ui/controls/LanguageRows';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useCloseScreen } from '@/ui/layout/useCloseScreen';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { AlertBanner } from '../components/AlertBanner';

export function LanguageSettingScreen() {
  const showsBalance = useScreenParams('LanguageSetting')?.visible;
  const { translations, setAppLanguage } = useTranslations();
  const { mutateAsync: updateUser } = useUpdateUserMutation();
  const close = useCloseScreen();

  async function choose(languageCode: LanguageCode) {
    close();
    await setAppLanguage(languageCode);
    // Each start goes by the person's record, whatever was chosen on this phone.
    await updateUser({ languageCode });
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={translations['signinscreen.langsettext']}
        leftComponent={<BackButton />}
      />
      <AlertBanner variant="variant2" title={translations['app.languageSettingScreen.notice']} />
      <ScrollView contentContainerStyle={styles.list}>
        <LanguageRows
          codes={getLanguageCodeList()}
          onChoose={choose}
          endOf={(code) =>
            showsBalance && (
              <View style={styles.balance}>
                <LanguagePointAmountText language={code} />
                <SvgIcon name="jam" size={25} />
              </View>
            )
          }
        />
      </ScrollView>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 32, paddingVertical: 20 },
  balance: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
