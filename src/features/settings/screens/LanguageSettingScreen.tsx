import { ScrollView, StyleSheet, View } from 'react-native';

import { LanguagePointAmountText } from '@/entities/wallet/LanguagePointAmountText';
import { getLanguageCodeList } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { LanguageRows } from '@/ui/controls/LanguageRows';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useCloseScreen } from '@/ui/layout/useCloseScreen';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { AlertBanner } from '../components/AlertBanner';
import { useChooseLanguage } from '../hooks/useChooseLanguage';

export function LanguageSettingScreen() {
  const showsBalance = useScreenParams('LanguageSetting')?.visible;
  const { translations } = useTranslations();
  const chooseLanguage = useChooseLanguage();
  const close = useCloseScreen();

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
          onChoose={(code) => {
            close();
            return chooseLanguage(code);
          }}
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
