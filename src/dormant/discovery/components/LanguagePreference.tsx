/*
 * Shows the chosen languages as a short summary on a button, which opens a dialog for choosing
 * several of them. The selection belongs to the parent: it comes in as a prop, and a confirmed
 * answer goes out through onChange, so nothing changes here until the parent renders again. On
 * both ways, null stands for no restriction, and the empty list exists only inside this component.
 */
import { StyleSheet, View } from 'react-native';

import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import {
  getLanguageCodeList,
  getLanguageText,
  isLanguageCode,
  type LanguageCode,
} from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { MultiSelectModal } from '@/ui/sheets/MultiSelectModal';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type LanguagePreferenceProps = {
  /** Null means all languages. */
  languageCodes: readonly LanguageCode[] | null;
  /**
   * Never called with an empty array, since an empty choice is reported as null.
   */
  onChange: (languageCodes: LanguageCode[] | null) => void;
};

/** Lets the person choose the languages of the recommended characters. */
export function LanguagePreference({ languageCodes, onChange }: LanguagePreferenceProps) {
  const { appLanguage, translations } = useTranslations();
  const { tokens } = useAppearance();
  const { show } = useAsyncModal(MultiSelectModal);
  const codes = languageCodes ?? [];
  // Prefers the app language, so that the summary names a language the person can read. If it is
  // not among the codes, the first code is taken, and without codes this is undefined.
  const first = codes.find((code) => code === appLanguage) ?? codes[0];

  // The dialog starts with the current codes. A language without a display text is listed by its
  // code.
  async function choose() {
    const answer = await askOrNull(
      show({
        title: translations['app.forYouSetting.languageModal.title'],
        allText: translations['browse.entire'],
        options: getLanguageCodeList().map((value) => ({
          value,
          label: getLanguageText(value) ?? value,
        })),
        initialOptions: codes,
      }),
    );
    // A dismissed dialog changes nothing. This differs from a confirmed answer without languages,
    // which goes on and resets the choice to all languages.
    if (!answer) return;
    // Keeps only real language codes. The check also narrows the type, as the dialog's options are
    // not known to be languages.
    const chosen = answer.selectedOptions.filter(isLanguageCode);
    onChange(chosen.length > 0 ? chosen : null);
  }

  // Gives one of three texts: the one for all languages, the single name, or a name with the
  // number of the others. For ja and en with the app in English, the name is English and
  // othersCount is 2 - 1 = 1.
  function summary() {
    if (!first) return translations['browse.entire'];
    const name = getLanguageText(first);
    return codes.length === 1
      ? name
      : fillPlaceholders(translations['app.countMany'], {
          first: name,
          othersCount: codes.length - 1,
        });
  }

  return (
    <View
      role="group"
      aria-label={translations['app.forYouSetting.language']}
      style={styles.section}
    >
      <ThemedText variant="h14">{translations['app.forYouSetting.language']}</ThemedText>
      <Touchable
        onPress={choose}
        style={[styles.button, { backgroundColor: tokens['base-grayscale-light'] }]}
      >
        <View style={[styles.disc, { backgroundColor: tokens['base-grayscale-medium'] }]}>
          <SvgIcon name="global" size={13} />
        </View>
        <ThemedText variant="h14" style={styles.text}>
          {summary()}
        </ThemedText>
      </Touchable>
    </View>
  );
}

/**
 * The button grows with its text up to the full width, and beyond that the text shrinks and wraps
 * beside the icon.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'flex-start', gap: 12 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    minHeight: 40,
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
  },
  disc: { alignItems: 'center', justifyContent: 'center', width: 24, height: 24, borderRadius: 12 },
  text: { flexShrink: 1 },
});
