/*
 * Draws a bottom sheet that lists the loaded hashtags as pressable choices and narrows them while
 * the person types. Unlike a search by query, the filter runs here over the tags that useHashtags
 * has already delivered, and scrolling asks for more of them. Picks are kept in local state by id,
 * so a picked tag stays picked when the filter hides it. The finish button resolves the modal with
 * a copy of those ids.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useHashtags } from '@/api/hashtags/queries';
import { searchedWords } from '@/api/hashtags/searchedWords';
import { TagChoice } from '@/entities/hashtag/TagChoice';
import { useTranslations } from '@/i18n/useTranslations';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { Skeleton } from '@/ui/display/Skeleton';
import { ListNotice } from '@/ui/lists/ListNotice';
import { LoadFailure } from '@/ui/lists/LoadFailure';
import { useLoadNearEnd } from '@/ui/lists/useLoadNearEnd';
import { createAsyncBottomSheetModal } from '@/ui/sheets/createAsyncBottomSheetModal';
import { togglePicked } from '@/ui/sheets/togglePicked';

import { TagSheet, type TagSheetAnswer, type TagSheetParams } from './TagSheet';

type TagSelectModalParams = TagSheetParams & {
  /** Hashtags that the person can't choose here. */
  disabledTagIds?: readonly string[];
};

/** The widths of the grey pills that are shown while the hashtags load. */
const awaited = Array.from({ length: 30 }, (_, index) => 40 + ((index * 17) % 40));

/**
 * The ids in disabledTagIds only disable their choices in the list. They are not taken out of
 * initialSelectedTagIds, so a caller that passes the same id in both starts with it picked.
 */
function TagSelectModalBody({
  title,
  initialSelectedTagIds,
  max,
  disabledTagIds = [],
  resolveAndHide,
}: TagSelectModalParams & AsyncModalProps<TagSheetAnswer>) {
  const { translations } = useTranslations();
  const [picked, setPicked] = useState<readonly string[]>(initialSelectedTagIds);
  const [text, setText] = useState('');
  const { items: tags = [], isPending, error, refresh, loadMore } = useHashtags();
  const loadNearEnd = useLoadNearEnd(() => void loadMore());
  // Both sides are put in lower case, so typing "FAN" finds a tag named "Fantasy". If no words are
  // left to search for, every name contains the empty string and all loaded tags are shown.
  const wanted = searchedWords(text).toLowerCase();
  const found = tags.filter(({ name }) => name.toLowerCase().includes(wanted));
  const toggle = (tagId: string) => setPicked(togglePicked(picked, tagId, max));

  // The empty notice needs loaded tags of which none match, so it does not appear while the first
  // ones are awaited. The failure notice needs an empty list, so an error during a later load
  // leaves the tags already shown in place.
  return (
    <TagSheet
      title={title}
      chosen={picked}
      tags={tags}
      onRemove={toggle}
      text={text}
      onChangeText={setText}
      finishTitle={translations['app.select-finished']}
      onFinish={() => void resolveAndHide({ selectedOptions: [...picked] })}
    >
      <ScrollView
        {...loadNearEnd}
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.cloud}
      >
        {isPending &&
          awaited.map((width, index) => (
            <Skeleton key={index} width={width} height={24} style={styles.awaited} />
          ))}
        {found.map((tag) => (
          <TagChoice
            key={tag.id}
            tagId={tag.id}
            tag={tag}
            isChosen={picked.includes(tag.id)}
            disabled={disabledTagIds.includes(tag.id)}
            onPress={() => toggle(tag.id)}
          />
        ))}
        {tags.length > 0 && found.length === 0 && (
          <ListNotice text={translations['chatbotthreadsearch.calendar.empty']} isCentred />
        )}
        {tags.length === 0 && error && <LoadFailure retry={refresh} />}
      </ScrollView>
    </TagSheet>
  );
}

/** Lets the person choose from the hashtags of the service. */
export const TagSelectModal = createAsyncBottomSheetModal<TagSelectModalParams, TagSheetAnswer>(
  'TagSelectModal',
  TagSelectModalBody,
);

const styles = StyleSheet.create({
  cloud: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  awaited: { borderRadius: 12 },
});
