import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMyChatbotThreadsByStatus } from '@/api/threads/queries';
import { sortChatbotThreads, type ThreadSortType } from '@/api/threads/sortChatbotThreads';
import {
  DailyCheckInBanner,
  NewbieInvitationCodeBanner,
  useAreBannersKnown,
} from '@/features/economy/banners';
import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { useHardwareBackButton } from '@/ui/layout/BackButtonStackProvider';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import type { RecordListRef } from '@/ui/lists/RecordList';
import { ThemedText } from '@/ui/text/ThemedText';

import { DeleteBar } from '../components/DeleteBar';
import { EditHeader } from '../components/EditHeader';
import { HiddenThreadsItem } from '../components/HiddenThreadsItem';
import { NoThreads } from '../components/NoThreads';
import { ThreadList } from '../components/ThreadList';
import { ThreadsSettingMenuButton } from '../components/ThreadsSettingMenuButton';
import { useDeleteThreads } from '../hooks/useDeleteThreads';
import { useTabBarHidden } from '../hooks/useTabBarHidden';
import { useTellDeletion } from '../hooks/useTellDeletion';
import { useThreadSelection } from '../hooks/useThreadSelection';
import { useThreadSortType } from '../hooks/useThreadSortType';

/** The chat list. This is the first screen after the start. */
export function ChatbotScreen() {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { data, error, refetch } = useMyChatbotThreadsByStatus();
  const [sortType, setSortType] = useThreadSortType();
  const { selection, begin, end } = useThreadSelection();
  const { deleteThreads } = useDeleteThreads();
  const areBannersKnown = useAreBannersKnown();
  const tellDeletion = useTellDeletion();
  const list = useRef<RecordListRef>(null);

  const isEditing = selection !== undefined;
  useTabBarHidden(isEditing);
  // The back key does not end the selection, since people would lose it by mistake.
  useHardwareBackButton(() => true, useIsFocused() && isEditing);

  const hiddenCount = data?.hiddenChatbotThreads.length ?? 0;
  const threads =
    data && sortType ? sortChatbotThreads(data.visibleChatbotThreads, sortType) : undefined;
  const isEmpty = threads?.length === 0;
  const selected = threads?.filter(({ id }) => selection?.selectedThreadIds.includes(id)) ?? [];

  function sortBy(type: ThreadSortType) {
    setSortType(type);
    list.current?.scrollToTop();
  }

  async function handleDeleteMultipleChatbotThread() {
    if (!(await deleteThreads(selected))) return;
    tellDeletion({ count: selected.length });
    end();
  }

  return (
    <AppearanceSafeArea>
      {isEditing ? (
        <EditHeader isAnySelected={selected.length > 0} onComplete={end} onUncheck={begin} />
      ) : (
        <ScreenHeader
          leftComponent={
            <ThemedText role="heading" variant="h22">
              {translations.chatting}
            </ThemedText>
          }
          rightComponent={
            <View style={styles.buttons}>
              <ThreadsSettingMenuButton
                selectedId={sortType}
                onSelect={sortBy}
                onEditMode={threads?.length ? begin : undefined}
              />
              <IconButton
                name="search"
                label={translations['ui.search']}
                variant="naked"
                size={24}
                onPress={() => navigation.navigate('ChatbotSelect', { initialStep: 2 })}
              />
            </View>
          }
        />
      )}
      <ThreadList
        ref={list}
        threads={areBannersKnown ? threads : undefined}
        error={error}
        refresh={refetch}
        selection={selection}
        onDeleted={tellDeletion}
        header={
          <>
            <NewbieInvitationCodeBanner isListEmpty={isEmpty} style={styles.banner} />
            <DailyCheckInBanner
              onlyVisibleWhenAvailable
              isListEmpty={isEmpty}
              style={styles.banner}
            />
            {hiddenCount > 0 && <HiddenThreadsItem count={hiddenCount} />}
          </>
        }
        empty={hiddenCount > 0 ? null : <NoThreads />}
      />
      {isEditing && (
        <DeleteBar count={selected.length} onPress={handleDeleteMultipleChatbotThread} />
      )}
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 20 },
  banner: { marginHorizontal: 12, marginBottom: 12 },
});
