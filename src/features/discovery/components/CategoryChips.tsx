import { ScrollView, StyleSheet } from 'react-native';

import type { ChatbotCategory } from '@/api/chatbots/contract';
import { useChatbotCategories } from '@/api/chatbots/publicLists';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { Chip } from '@/ui/controls/Chip';

type CategoryChipsProps = {
  chosenId: string | undefined;
  onChoose: (categoryId: string | undefined) => void;
};

/** One chip for each kind of character, if the service knows any. */
export function CategoryChips({ chosenId, onChoose }: CategoryChipsProps) {
  const { appLanguage, translations } = useTranslations();
  const { data = [] } = useChatbotCategories();
  const categories = data.filter(({ type }) => type !== 'celebrity');
  if (categories.length === 0) return null;

  const nameOf = ({ names }: ChatbotCategory) => names[appLanguage] ?? '';
  function choose(category: ChatbotCategory) {
    if (category.id === chosenId) return onChoose(undefined);
    onChoose(category.id);
    const categoryName = nameOf(category);
    AnalyticsService.track('ClickCategory', { categoryName, languageCode: appLanguage });
  }
  const look = (isChosen: boolean) =>
    ({ size: 'medium', type: 'filled', onOff: isChosen ? 'on' : 'off', disabled: false }) as const;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      <Chip
        {...look(chosenId === undefined)}
        label={translations['chatbotselections.all']}
        onPress={() => onChoose(undefined)}
      />
      {categories.map((category) => (
        <Chip
          key={category.id}
          {...look(category.id === chosenId)}
          label={nameOf(category)}
          onPress={() => choose(category)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: 8, paddingHorizontal: 20, paddingBottom: 10 },
});
