/*
 * Draws a bottom sheet in which a typed name leads to at most one hashtag, which can then be
 * picked or unpicked. The typed text is cleaned, left to settle and handed to the query, and the
 * tag that comes back is drawn inside TagSheet. The picked ids live in the sheet's own state, and
 * the caller receives them only when the finish button resolves the modal.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTagsByName } from '@/api/hashtags/queries';
import { searchedWords } from '@/api/hashtags/searchedWords';
import { TagChoice } from '@/entities/hashtag/TagChoice';
import { useTranslations } from '@/i18n/useTranslations';
import { useSettledValue } from '@/platform/useSettledValue';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncBottomSheetModal } from '@/ui/sheets/createAsyncBottomSheetModal';
import { togglePicked } from '@/ui/sheets/togglePicked';

import { TagSheet, type TagSheetAnswer, type TagSheetParams } from './TagSheet';

function TagSearchModalBody({
  title,
  initialSelectedTagIds,
  max,
  resolveAndHide,
}: TagSheetParams & AsyncModalProps<TagSheetAnswer>) {
  const { translations } = useTranslations();
  const [picked, setPicked] = useState<readonly string[]>(initialSelectedTagIds);
  const [text, setText] = useState('');
  const settled = useSettledValue(searchedWords(text));
  // The check on text comes first, so an emptied field reaches the query at once as an empty name,
  // while settled may still hold the words typed before.
  const { data: tag } = useTagsByName(text && settled);
  const toggle = (tagId: string) => setPicked(togglePicked(picked, tagId, max));

  return (
    <TagSheet
      title={title}
      chosen={picked}
      tags={tag ? [tag] : []}
      opensFrom={2}
      onRemove={toggle}
      text={text}
      onChangeText={setText}
      finishTitle={translations.complete}
      onFinish={() => void resolveAndHide({ selectedOptions: [...picked] })}
    >
      {tag && (
        <View style={styles.found}>
          <TagChoice
            tagId={tag.id}
            tag={tag}
            isChosen={picked.includes(tag.id)}
            onPress={() => toggle(tag.id)}
          />
        </View>
      )}
    </TagSheet>
  );
}

/** Lets the person search for hashtags by name, and choose them. */
export const TagSearchModal = createAsyncBottomSheetModal<TagSheetParams, TagSheetAnswer>(
  'TagSearchModal',
  TagSearchModalBody,
);

const styles = StyleSheet.create({ found: { alignItems: 'flex-start' } });
