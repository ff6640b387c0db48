import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RestrictedModeScreenGuard } from '@/features/session';
import { useTranslations } from '@/i18n/useTranslations';
import { useSettledValue } from '@/platform/useSettledValue';
import { SearchField } from '@/ui/controls/SearchField';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';

import { CategoryChips } from '../components/CategoryChips';
import { BrowseResults, SearchResults } from '../components/SearchResults';

/** Finds a character by words, or among all. */
export function ChatbotSelectScreen() {
  return (
    <RestrictedModeScreenGuard>
      <AppearanceSafeArea>
        <ChatbotSelections />
      </AppearanceSafeArea>
    </RestrictedModeScreenGuard>
  );
}

function ChatbotSelections() {
  const { translations } = useTranslations();
  const [text, setText] = useState('');
  const [categoryId, setCategoryId] = useState<string>();
  const query = useSettledValue(text.trim());
  return (
    <>
      <View style={styles.bar}>
        <BackButton />
        <SearchField
          value={text}
          onChangeText={setText}
          placeholder={translations['chatbotselections.placeholder']}
          containerStyle={styles.field}
        />
      </View>
      {text === '' && <CategoryChips chosenId={categoryId} onChoose={setCategoryId} />}
      {query ? <SearchResults query={query} /> : <BrowseResults categoryId={categoryId} />}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 16,
  },
  field: { flex: 1 },
});
