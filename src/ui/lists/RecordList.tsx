import { LegendList } from '@legendapp/list/react-native';
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ThemedText } from '@/ui/text/ThemedText';

import { RefreshButton } from './RefreshButton';

interface RecordListProps<Item extends { id: string }> {
  /** Nothing until the first load has ended well. */
  items: readonly Item[] | undefined;
  /**
   * Called for a row when its own record has changed, and then alone. So it takes nothing but the
   * record from outside; whatever else a row shows, it reads by hooks.
   */
  renderItem: (item: Item) => ReactElement;
  /** About as high as a row is, in points. */
  itemHeight: number;
  /** The first load has failed; `refresh` is offered as another try. */
  hasFailed?: boolean;
  refresh: () => Promise<unknown>;
  loadMore?: () => Promise<unknown>;
  header?: ReactElement | null;
  /** Below the header where there is no record. */
  empty?: ReactElement | null;
  /** Below the last record, and also where there is none. */
  footer?: ReactElement | null;
}

/** A list of records with all that can happen to it: first load, failure, nothing there, refresh. */
export function RecordList<Item extends { id: string }>({
  items,
  renderItem,
  itemHeight,
  hasFailed = false,
  refresh,
  loadMore,
  header,
  empty,
  footer,
}: RecordListProps<Item>) {
  const { translations } = useTranslations();
  const [isRefreshing, setRefreshing] = useState(false);

  async function pull() {
    setRefreshing(true);
    await refresh();
    setRefreshing(false);
  }

  if (!items) {
    return hasFailed ? (
      <View style={styles.failure}>
        <ThemedText role="alert" variant="Bd16">
          {translations['ui.load_failed']}
        </ThemedText>
        <Button size="M" onPress={refresh}>
          {translations['ui.retry']}
        </Button>
      </View>
    ) : (
      <CustomActivityIndicator loading absoluteFill={false} style={styles.fill} />
    );
  }
  return (
    <View style={styles.fill}>
      <RefreshButton onPress={pull} />
      <LegendList
        data={items}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => renderItem(item)}
        estimatedItemSize={itemHeight}
        recycleItems={false}
        onRefresh={pull}
        refreshing={isRefreshing}
        onEndReached={loadMore && (() => void loadMore())}
        ListHeaderComponent={<View>{header}</View>}
        ListEmptyComponent={<View>{empty}</View>}
        ListFooterComponent={<View>{footer}</View>}
        keyboardShouldPersistTaps="handled"
        style={styles.fill}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  content: { paddingBottom: 24 },
});
