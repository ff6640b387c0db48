/*
 * Finds messages of a room by text and lists them, or lists the room from its first message on.
 * One state, shown, picks which list is visible and which paging functions go with it, so list and
 * paging can't come from different sources. A search moves shown to the results once it has
 * succeeded, and the browse button moves it to the first messages, which starts their query. The
 * row design and the editing option follow the text in the field, not shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFirstMessages } from '@/api/messages/lists';
import { ChatbotThreadBookmarkMessageListItem } from '@/features/thread-memory/components/ChatbotThreadBookmarkMessageListItem';
import { MessageRecords } from '@/features/thread-memory/components/MessageRecords';
import { MessagesScreen } from '@/features/thread-memory/components/MessagesScreen';
import { messageRows } from '@/features/thread-memory/messageRows';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { SearchField } from '@/ui/controls/SearchField';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListNotice } from '@/ui/lists/ListNotice';
import { SearchOutcome } from '@/ui/lists/SearchOutcome';
import { Palette } from '@/ui/theme/palette';
import { useToast } from '@/ui/toasts/useToast';

import { ChatbotThreadMessageDetailListItem } from '../components/ChatbotThreadMessageDetailListItem';
import { useMessageSearch } from '../hooks/useMessageSearch';

/**
 * Finds messages of a room by their text. Without a search, shows the room from its first message
 * on.
 */
export function ChatbotThreadSearchMessageScreen() {
  const { threadId } = useScreenParams('ChatbotThreadSearchMessage');
  const { translations } = useTranslations();
  const toast = useToast();
  const [text, setText] = useState('');
  const [shown, setShown] = useState<'nothing' | 'found' | 'first'>('nothing');
  const { found, pages, isSearching, hasFailed, search, reset } = useMessageSearch(threadId);
  // The query stays disabled until browse picks this list. What is left besides the items becomes
  // the paging of the list.
  const { items: first, ...firstPages } = useFirstMessages({
    threadId,
    enabled: shown === 'first',
  });
  // A list without an answer yet is undefined, which isn't the same as empty: isEmpty is then
  // false.
  const items = { nothing: [], found, first }[shown];
  const isEmpty = items?.length === 0;

  // Blank text, such as two spaces, clears the field and the former results without a request.
  async function submit() {
    if (text.trim() === '') {
      setText('');
      setShown('nothing');
      return reset();
    }
    try {
      await search(text);
      // This runs after the search has succeeded, so the former list stays visible during the
      // search and after a failure.
      setShown('found');
    } catch (error) {
      // If the list is empty, it shows the error itself.
      if (!isEmpty) toast.showError(error);
    }
  }

  function browse() {
    setText('');
    setShown('first');
  }

  // The paging of the results is spread after submit, so a refresh of its own would replace
  // submit. Without any list, a refresh submits the text again.
  const records = {
    nothing: { refresh: submit },
    found: { refresh: submit, ...pages },
    first: firstPages,
  }[shown];

  return (
    <MessagesScreen threadId={threadId}>
      <View style={styles.search}>
        <SearchField
          value={text}
          onChangeText={setText}
          onSubmitEditing={submit}
          containerStyle={styles.field}
        />
        <Button size="medium" onPress={submit}>
          {translations['common.search']}
        </Button>
      </View>
      {isEmpty && (
        <Button variant="border" size="medium" onPress={browse} style={styles.browse}>
          {translations['chatbotthreadsearch.first.message']}
        </Button>
      )}
      <SearchOutcome count={shown === 'found' && !isSearching ? found?.length : undefined} />
      <MessageRecords
        {...records}
        threadId={threadId}
        Item={
          text === '' ? ChatbotThreadMessageDetailListItem : ChatbotThreadBookmarkMessageListItem
        }
        ownSide={text === '' ? 'right' : 'left'}
        canEdit={text !== ''}
        items={isSearching && isEmpty ? undefined : items && messageRows(items)}
        empty={
          hasFailed ? (
            <ListNotice
              text={translations['search.empty.error']}
              action={translations['ui.retry']}
              onPress={submit}
            />
          ) : (
            translations['chatbotthreadsearch.calendar.empty']
          )
        }
      />
      <CustomActivityIndicator loading={isSearching && !isEmpty} />
    </MessagesScreen>
  );
}

/**
 * The field takes the width that the button leaves.
 */
const styles = StyleSheet.create({
  search: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  // This background is readable in rooms of every colour.
  field: { flex: 1, backgroundColor: Palette.base._0 },
  browse: { marginHorizontal: 20, marginTop: 12, backgroundColor: Palette.base._0 },
});
