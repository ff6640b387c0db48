import { StyleSheet, View } from 'react-native';

import { languageName, type LanguageChoice } from '@/i18n/languageName';
import { useTranslations } from '@/i18n/useTranslations';
import { LanguageFlag } from '@/ui/display/LanguageFlag';
import { useAppearance } from '@/ui/theme/useAppearance';

import type { OptionalElement } from './OptionalElement';
import { Row } from './Row';

type LanguageRowsProps<Code extends LanguageChoice> = {
  codes: readonly Code[];
  onChoose: (code: Code) => unknown;
  /** A ring around each row, or a background. */
  look?: 'ring' | 'filled';
  /** What stands at the end of a language's row. */
  endOf?: (code: Code) => OptionalElement;
};

/** Languages to choose from by one press, each with its flag and its own name. */
export function LanguageRows<Code extends LanguageChoice>({
  codes,
  onChoose,
  look = 'ring',
  endOf,
}: LanguageRowsProps<Code>) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const frame =
    look === 'ring'
      ? { borderWidth: 1, borderColor: tokens['base-grayscale-semiLight'] }
      : { backgroundColor: tokens['base-grayscale-light'] };
  return (
    <View style={styles.rows}>
      {codes.map((code) => (
        <Row
          key={code}
          size="S"
          picture={<LanguageFlag code={code} />}
          title={languageName(code, translations)}
          // Goes below a name that leaves no room for it.
          mark={endOf && <View style={styles.end}>{endOf(code)}</View>}
          onPress={() => onChoose(code)}
          style={[styles.row, frame]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { paddingHorizontal: 20, borderRadius: 30 },
  end: { marginLeft: 'auto' },
});
