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

import { keepsKeyboard } from './keepsKeyboard';
import { ListNotice } from './ListNotice';
import { LoadFailure } from './LoadFailure';
import { RefreshButton } from './RefreshButton';
import { RowGuard } from './RowGuard';
import { StillWhileCovered } from './StillWhileCovered';

/**
 * The fields that the hooks of paged lists return, so that their result can be passed on as it is.
 */
type Records<Item> = {
  /** Undefined until the first page has loaded. */
  items: readonly Item[] | undefined;
  /** They belong to another choice, and the ones asked for are on their way. */
  isPrevious?: boolean;
  /**
   * The error of the last request. If there are no items yet, the list offers to try again with
   * `refresh`.
   */
  error?: unknown;
  refresh: () => Promise<{ error?: unknown } | void>;
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  loadMore?: () => Promise<unknown>;
};

/** Around and between the cells of a list with columns. */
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
  /** About as high as a row is, in points. */
  itemHeight: number;
  columns?: number;
  /** For lists whose later pages also bring records for places above: what is read stays put. */
  keepsPlace?: boolean;
  header?: ReactElement | null;
  /** The header is there also while the first page loads, and when it could not be loaded. */
  keepsHeader?: boolean;
  /** Shown below the header when the list is empty. Null shows nothing. */
  empty?: string | ReactElement | null;
  /** Replaces the usual sentence and the button for another try when nothing could be loaded. */
  failure?: ReactElement;
  /** On the page of one record, which is what could not be loaded. */
  canBeGone?: boolean;
  /** Below the last record, and also where there is none. */
  footer?: ReactElement | null;
} & Records<Item>;

/** A list of records with its states: first load, failure, empty, refresh. */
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

  async function pull() {
    setRefreshing(true);
    const answer = await refresh();
    setRefreshing(false);
    // The old records stay visible, so the failure is shown in a toast.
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
  // What stands below the list is of use without it too.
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
          // A new `renderItem` renders all rows again. Otherwise each renders only when its own
          // record changes.
          extraData={renderItem}
          estimatedItemSize={columns ? itemHeight + GRID.gap : itemHeight}
          numColumns={columns}
          maintainVisibleContentPosition={{ data: keepsPlace }}
          recycleItems={false}
          onRefresh={pull}
          refreshing={isRefreshing}
          onEndReached={loadMore && !error ? () => void loadMore() : undefined}
          // Without these boxes header and footer would have no layout in browsers.
          ListHeaderComponent={header && <View>{header}</View>}
          ListEmptyComponent={
            <View>{typeof instead === 'string' ? <ListNotice text={instead} /> : instead}</View>
          }
          ListFooterComponent={
            <View>
              <NextPage {...records} />
              {footer}
            </View>
          }
          {...keepsKeyboard}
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
  // The list's own gaps are of another width on phones than in browsers.
  cell: { paddingHorizontal: GRID.gap / 2, paddingBottom: GRID.gap },
  grid: { paddingLeft: GRID.edge - GRID.gap / 2, paddingRight: GRID.edge - GRID.gap / 2 },
});
