import { ScrollView, StyleSheet, View } from 'react-native';

import { getLanguageImage } from '@/i18n/languageImages';
import { getLanguageCodeList, getLanguageText, type LanguageCode } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { Row } from '@/ui/controls/Row';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { LanguagePointAmountText } from '@/ui/identity/LanguagePointAmountText';
import { AlertBanner } from '@/ui/layout/AlertBanner';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { useAppearance } from '@/ui/theme/useAppearance';

export function LanguageSettingScreen() {
  const showsBalance = useScreenParams('LanguageSetting')?.visible;
  const { translations, setAppLanguage } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();

  function choose(code: LanguageCode) {
    void setAppLanguage(code);
    navigation.goBack();
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={translations['signinscreen.langsettext']}
        leftComponent={<BackButton />}
      />
      <AlertBanner variant="variant2" title={translations['app.languageSettingScreen.notice']} />
      <ScrollView contentContainerStyle={styles.list}>
        {getLanguageCodeList().map((code) => (
          <Row
            key={code}
            picture={<RemoteImage uri={getLanguageImage(code)?.uri} style={styles.flag} />}
            title={getLanguageText(code) ?? code}
            end={
              showsBalance && (
                <View style={styles.balance}>
                  <LanguagePointAmountText language={code} />
                  <SvgIcon name="jam" size={25} />
                </View>
              )
            }
            onPress={() => choose(code)}
            style={[styles.row, { borderColor: tokens['base-grayscale-semiLight'] }]}
          />
        ))}
      </ScrollView>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  list: { gap: 20, paddingHorizontal: 32, paddingVertical: 20 },
  row: { paddingLeft: 28, paddingRight: 12, borderWidth: 1, borderRadius: 30 },
  flag: { width: 24, height: 24, borderRadius: 12 },
  balance: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
