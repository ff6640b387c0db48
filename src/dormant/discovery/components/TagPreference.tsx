/*
 * Shows a list of hashtags in one line, as the first one and a count of the rest, and unfolds it
 * into a list from which they can be removed. The hashtags belong to the parent: choosing is left
 * entirely to onChoose, and a removal is reported through onChange. Only the open state lives
 * here, and it depends on the list, as an empty one cannot stay open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RemovableHashtags } from '@/entities/hashtag/RemovableHashtags';
import { TagListItem } from '@/entities/hashtag/TagListItem';
import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { Touchable } from '@/ui/controls/Touchable';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type TagPreferenceProps = {
  label: string;
  text?: string;
  tagIds: readonly string[];
  /**
   * Called by a press on the pill, and also by the arrow button while there are no hashtags, since
   * there would be nothing to unfold.
   */
  onChoose: () => Promise<void>;
  /**
   * Receives the whole remaining list in its old order, not the removed id. Removing b from a, b
   * and c reports a and c.
   */
  onChange: (tagIds: string[]) => void;
};

/** The hashtags that the recommendations consider. A press on the first one lets the person choose. */
export function TagPreference({ label, text, tagIds, onChoose, onChange }: TagPreferenceProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const [isOpen, setOpen] = useState(false);
  // For the ids a, b and c, the pill shows a and the count beside it is +2. An empty list leaves
  // first undefined, which serves as the test for emptiness below.
  const [first, ...others] = tagIds;
  // Closes the list once its last hashtag is gone. Without this, it would spring open again as
  // soon as new ones were chosen. React allows a component to set its own state while rendering
  // and then renders it again at once; the check of isOpen keeps that from repeating without end.
  if (isOpen && first === undefined) setOpen(false);

  return (
    <View role="group" aria-label={label} style={styles.section}>
      <View style={styles.line}>
        <ThemedText variant="h14" style={styles.label}>
          {label}
        </ThemedText>
        <View style={styles.choice}>
          <Touchable
            onPress={onChoose}
            style={[styles.pill, { borderColor: tokens['base-grayscale-semiLight'] }]}
          >
            {first === undefined ? (
              <ThemedText
                variant="Bd12"
                color={tokens['text-grayscale-tertiary']}
                style={styles.none}
              >
                {translations['chatbotthreadmodebutton.noneselectlabel']}
              </ThemedText>
            ) : (
              <TagListItem tagId={first} style={styles.bare} />
            )}
          </Touchable>
          {others.length > 0 && <ThemedText variant="Hd12">+{others.length}</ThemedText>}
          <IconButton
            name="chevron-down"
            label={translations[isOpen ? 'ui.collapse' : 'ui.expand']}
            aria-expanded={isOpen}
            variant="naked"
            size={24}
            color={tokens['base-grayscale-semiStrong']}
            onPress={first === undefined ? onChoose : () => setOpen(!isOpen)}
            style={isOpen && styles.turned}
          />
        </View>
      </View>
      {text ? (
        <ThemedText variant="p12" color={tokens['text-grayscale-secondary']}>
          {text}
        </ThemedText>
      ) : null}
      {isOpen && (
        <RemovableHashtags
          tagIds={tagIds}
          onRemove={(removed) => onChange(tagIds.filter((tagId) => tagId !== removed))}
        />
      )}
    </View>
  );
}

/**
 * The pill draws the border, so the hashtag inside it goes without its own. The arrow is a single
 * icon that is turned by half a circle while the list is open.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  // If the label is long, the choice is below it.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  label: { flexGrow: 1 },
  choice: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', gap: 4 },
  pill: {
    flexShrink: 1,
    // The least width, while the hashtag is loading.
    minWidth: 44,
    minHeight: 28,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
  },
  none: { paddingHorizontal: 8, paddingVertical: 5 },
  bare: { borderWidth: 0 },
  turned: { transform: [{ rotate: '180deg' }] },
});
