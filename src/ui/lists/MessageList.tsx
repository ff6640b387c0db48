import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { useHasPassed } from '@/platform/useHasPassed';

import { keyboardHabits } from './keyboardHabits';
import { OneTabStop } from './OneTabStop';
import { RowGuard } from './RowGuard';
import { StillWhileCovered } from './StillWhileCovered';
import { FOLLOWING_DISTANCE, useHeldPlace } from './useHeldPlace';

export type MessageListRef = {
  /** Stops at the beginning of the row with this key, if it is on the way. */
  scrollToLatest: (stopAt?: string) => void;
};

type MessageListProps<Row> = {
  /**
   * The id of the conversation. The app remembers its scroll position under this id until the app
   * closes.
   */
  listId: string;
  /** The oldest row comes first. */
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  /** Rows of the same type should have about the same height. */
  typeOf?: (row: Row) => string;
  renderRow: (row: Row, isLatest: boolean) => ReactNode;
  /**
   * True for headings of days. They move when older messages are loaded, so the scroll position
   * must not depend on them.
   */
  isHeading?: (row: Row) => boolean;
  /**
   * Called when the person comes near the oldest row. Not called again before this promise has
   * settled.
   */
  onReachOldest?: () => Promise<unknown> | void;
  /** Shown above the oldest row. */
  header?: ReactElement;
  /** Shown below the newest row. */
  footer?: ReactElement;
  /**
   * The keys of the rows that the person is about to read, from top to bottom. The list opens at the
   * first one, and never scrolls past the beginning of such a row by itself.
   */
  unread?: readonly string[];
  onLatestInView?: (isInView: boolean) => void;
  ref?: Ref<MessageListRef>;
};

/** The time until the visible rows are drawn, in milliseconds. */
const OPENING = 500;

/**
 * The list of a conversation. It opens where the person left it, at the first unread row, or at its
 * end. At the end, it scrolls along with a growing reply, until the first line of the reply has
 * reached the top. Elsewhere, the visible messages stay in place, whatever is added above or below
 * them.
 */
export function MessageList<Row>(props: MessageListProps<Row>) {
  // With this key, each conversation has its own list. If a list gets the data of another
  // conversation, it stops a little above its end.
  return (
    <OneTabStop>
      <StillWhileCovered>
        <MessageRows key={props.listId} {...props} />
      </StillWhileCovered>
    </OneTabStop>
  );
}

function MessageRows<Row>({
  listId,
  rows,
  keyOf,
  typeOf,
  renderRow,
  isHeading,
  onReachOldest,
  header,
  footer,
  unread = [],
  onLatestInView,
  ref,
}: MessageListProps<Row>) {
  const list = useRef<LegendListRef>(null);
  const isLoadingOlder = useRef(false);
  const { placing, scrollToLatest } = useHeldPlace({
    list,
    listId,
    indexOf: (key) => rows.findIndex((row) => keyOf(row) === key),
    unread,
    onLatestInView,
  });
  const window = Dimensions.get('window');

  // Rows outside of the visible part are drawn later, since people need them only for scrolling.
  const hasOpened = useHasPassed(OPENING);

  useImperativeHandle(ref, () => ({ scrollToLatest }));

  function loadOlder() {
    if (isLoadingOlder.current) return;
    isLoadingOlder.current = true;
    // No `try … finally`, because the React Compiler skips components that contain one.
    void Promise.resolve(onReachOldest?.()).finally(() => {
      isLoadingOlder.current = false;
    });
  }

  return (
    <LegendList
      ref={list}
      data={rows}
      keyExtractor={keyOf}
      getItemType={typeOf}
      renderItem={({ item, index, data }) => (
        <RowGuard record={item}>{renderRow(item, index === data.length - 1)}</RowGuard>
      )}
      // A new `renderRow` draws all rows again. Otherwise, a row is drawn again only if its own
      // message changes.
      extraData={renderRow}
      // If this is too low, a few extra rows are drawn. If it is too high, the missing rows follow
      // in a second step.
      estimatedItemSize={64}
      estimatedListSize={{ width: window.width, height: window.height * 0.8 }}
      drawDistance={hasOpened ? undefined : 50}
      // An empty conversation has only its header, which stays at the top.
      alignItemsAtEnd={rows.length > 0}
      maintainScrollAtEnd
      maintainScrollAtEndThreshold={FOLLOWING_DISTANCE / window.height}
      maintainVisibleContentPosition={{
        data: true,
        size: true,
        shouldRestorePosition: isHeading && ((row) => !isHeading(row)),
      }}
      {...placing}
      onStartReached={loadOlder}
      onStartReachedThreshold={0.5}
      // In browsers, header and footer would shrink to their content without these boxes.
      ListHeaderComponent={header && <View>{header}</View>}
      ListFooterComponent={footer && <View>{footer}</View>}
      recycleItems={false}
      {...keyboardHabits}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
