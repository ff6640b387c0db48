import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isMissing, isRetired } from '@/api/client/ApiError';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { usePageText } from '@/ui/theme/pageText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

import { keyboardHabits } from './keyboardHabits';
import { ListNotice } from './ListNotice';
import { LoadFailure } from './LoadFailure';
import { RefreshButton } from './RefreshButton';
import { RowGuard } from './RowGuard';
import { StillWhileCovered } from './StillWhileCovered';
import { useTopOnTabPress } from './useTopOnTabPress';

/** The fields that the hooks of paged lists return. You can pass on their result as it is. */
type Records<Item> = {
  /** Undefined until the first page has loaded. */
  items: readonly Item[] | undefined;
  /** True if the items belong to an earlier choice, and the new ones are still loading. */
  isPrevious?: boolean;
  /**
   * The error of the last request. If there are no items yet, the list has a button that calls
   * `refresh`.
   */
  error?: unknown;
  refresh: () => Promise<{ error?: unknown } | void>;
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  loadMore?: () => Promise<unknown>;
};

/** The space around and between the cells of a list with columns. */
const GRID = { edge: 20, gap: 10 };

export const columnWidth = (width: number, columns: number) =>
  (width - 2 * GRID.edge - (columns - 1) * GRID.gap) / columns;

export type RecordListRef = {
  /** Scrolls without animation, for example after a filter has changed. */
  scrollToTop: () => void;
};

export type RecordListProps<Item extends { id: string }> = {
  ref?: Ref<RecordListRef>;
  renderItem: (item: Item) => ReactElement | null;
  /** The usual height of a row, in points. It need not be exact. */
  itemHeight: number;
  columns?: number;
  /**
   * For lists whose later pages also add records above the visible ones. The visible records stay
   * in place.
   */
  keepsPlace?: boolean;
  header?: ReactElement | null;
  /** Shows the header even while the first page loads, and if it could not be loaded. */
  keepsHeader?: boolean;
  /** Shown below the header if the list is empty. With null, nothing is shown. */
  empty?: string | ReactElement | null;
  /** Replaces the usual sentence and button if nothing could be loaded. */
  failure?: ReactElement;
  /** True if the list is the page of one record, which may be gone. */
  canBeGone?: boolean;
  /** Shown below the last record, and also if there are no records. */
  footer?: ReactElement | null;
} & Records<Item>;

/** A list of records. It also shows the first loading, a failure, an empty list, and refreshing. */
export function RecordList<Item extends { id: string }>({
  ref,
  renderItem,
  itemHeight,
  columns,
  keepsPlace = false,
  header,
  keepsHeader = false,
  empty,
  failure,
  canBeGone = false,
  footer,
  ...records
}: RecordListProps<Item>) {
  const { error, refresh, loadMore } = records;
  const items = records.items ?? (isRetired(error) ? [] : undefined);
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const { color } = usePageText();
  const { showError } = useToast();
  const [isRefreshing, setRefreshing] = useState(false);
  const list = useRef<LegendListRef>(null);
  useImperativeHandle(ref, () => ({
    scrollToTop: () => void list.current?.scrollToOffset({ offset: 0, animated: false }),
  }));
  useTopOnTabPress(list);

  async function pull() {
    setRefreshing(true);
    const answer = await refresh();
    setRefreshing(false);
    // The old records stay visible, so a toast shows the failure.
    if (!answer?.error || isRetired(answer.error)) return;
    const isListDenied = !canBeGone && isMissing(answer.error);
    showError(answer.error, isListDenied ? { message: translations['ui.load_failed'] } : undefined);
  }

  const missing = error ? (
    (failure ?? <LoadFailure error={error} canBeGone={canBeGone} retry={refresh} />)
  ) : (
    <CustomActivityIndicator
      loading
      absoluteFill={false}
      iconColor={color}
      style={styles.loading}
    />
  );
  // People may need the footer even without the list.
  const isListShown = items || keepsHeader || (error && footer);
  if (!isListShown) return missing;
  const nothing = empty === undefined ? translations['ui.empty'] : empty;
  const instead = items ? nothing : missing;
  return (
    <View style={styles.fill}>
      <RefreshButton onPress={pull} />
      {records.isPrevious && (
        <CustomActivityIndicator
          loading
          absoluteFill={false}
          size={20}
          style={[styles.change, { backgroundColor: tokens['base-grayscale-background'] }]}
        />
      )}
      <StillWhileCovered>
        <LegendList
          ref={list}
          data={items ?? []}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <RowGuard record={item}>
              {columns ? <View style={styles.cell}>{renderItem(item)}</View> : renderItem(item)}
            </RowGuard>
          )}
          // A new `renderItem` draws all rows again. Otherwise, a row is drawn again only if its
          // own record changes.
          extraData={renderItem}
          estimatedItemSize={columns ? itemHeight + GRID.gap : itemHeight}
          numColumns={columns}
          maintainVisibleContentPosition={{ data: keepsPlace }}
          recycleItems={false}
          onRefresh={pull}
          refreshing={isRefreshing}
          onEndReached={loadMore && !error ? () => void loadMore() : undefined}
          // In browsers, header and footer would have no layout without these boxes.
          ListHeaderComponent={header && <View style={styles.header}>{header}</View>}
          ListEmptyComponent={
            <View>{typeof instead === 'string' ? <ListNotice text={instead} /> : instead}</View>
          }
          ListFooterComponent={
            <View>
              <NextPage {...records} />
              {footer}
            </View>
          }
          {...keyboardHabits}
          style={styles.fill}
          contentContainerStyle={[styles.content, columns !== undefined && styles.grid]}
        />
      </StillWhileCovered>
    </View>
  );
}

function NextPage({ error, hasNextPage, isFetchingNextPage, loadMore }: Records<unknown>) {
  const { translations } = useTranslations();
  const { color } = usePageText();
  if (isFetchingNextPage) {
    return (
      <CustomActivityIndicator
        loading
        absoluteFill={false}
        size={24}
        iconColor={color}
        style={styles.next}
      />
    );
  }
  if (!error || !hasNextPage) return null;
  return (
    <View style={styles.next}>
      <Button variant="ghost" size="small" onPress={loadMore}>
        {translations['ui.retry']}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // In browsers, a header that was empty would else grow out of sight, above the first row.
  header: { minHeight: 1 },
  loading: { flexGrow: 1, paddingVertical: 24 },
  change: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    zIndex: 1,
    padding: 8,
    borderRadius: 18,
    boxShadow: '0 2px 8px rgba(25, 25, 25, 0.16)',
    pointerEvents: 'none',
  },
  next: { alignItems: 'center', padding: 16 },
  content: { paddingBottom: 24 },
  // The list's own gaps have different widths on phones and in browsers.
  cell: { paddingHorizontal: GRID.gap / 2, paddingBottom: GRID.gap },
  grid: { paddingLeft: GRID.edge - GRID.gap / 2, paddingRight: GRID.edge - GRID.gap / 2 },
});
