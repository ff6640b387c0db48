import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import {
  type ReactElement,
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Dimensions,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';

import { useHasPassed } from '@/platform/useHasPassed';

import { keepsKeyboard } from './keepsKeyboard';
import { OneTabStop } from './OneTabStop';
import { RowGuard } from './RowGuard';
import { StillWhileCovered } from './StillWhileCovered';

export type MessageListRef = {
  scrollToLatest: () => void;
};

type MessageListProps<Row> = {
  /**
   * The id of the conversation. Its scroll position is kept under this id until the app is closed.
   */
  listId: string;
  /** Oldest first. */
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  /** Rows of the same type should have about the same height. */
  typeOf?: (row: Row) => string;
  renderRow: (row: Row, isLatest: boolean) => ReactNode;
  /**
   * Marks day headings. They move when older messages are loaded, so the scroll position cannot be
   * tied to one.
   */
  isHeading?: (row: Row) => boolean;
  /** Called when the oldest row is near. It is not called again before its promise has settled. */
  onReachOldest?: () => Promise<unknown> | void;
  /** Above the oldest row. */
  header?: ReactElement;
  /** Below the latest row. */
  footer?: ReactElement;
  onLatestInView?: (isInView: boolean) => void;
  ref?: Ref<MessageListRef>;
};

type Place = {
  key: string;
  /** How far the row is scrolled out at the top. */
  offset: number;
};

const keptPlaces = new Map<string, Place>();

/** Up to this distance from its end, in points, the list scrolls along with new content. */
const FOLLOWING_DISTANCE = 10;

/** After this time, in milliseconds, the visible rows have been drawn. */
const OPENING = 500;

/**
 * A conversation. It opens at its end, or at the position where the person left it. At the end it
 * scrolls along with a growing reply. Elsewhere the visible messages stay in place, whatever is
 * added above or below.
 */
export function MessageList<Row>(props: MessageListProps<Row>) {
  // The key gives each conversation a list of its own: a list whose data is exchanged stops a
  // little above its end.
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
  onLatestInView,
  ref,
}: MessageListProps<Row>) {
  const list = useRef<LegendListRef>(null);
  const isLoadingOlder = useRef(false);
  const [start] = useState(() => findPlace(listId, rows, keyOf));
  const window = Dimensions.get('window');

  // Rows outside the view are drawn later, since they are needed only for scrolling.
  const hasOpened = useHasPassed(OPENING);

  useImperativeHandle(ref, () => ({
    async scrollToLatest() {
      await list.current?.scrollToEnd({ animated: false });
      // Only now a new row has its height, of which the list had an estimate.
      await list.current?.scrollToEnd({ animated: false });
    },
  }));

  useLayoutEffect(() => {
    const shown = list.current;
    return () => {
      const place = shown?.getState().isAtEnd
        ? undefined
        : shown?.anchorVisibleContent({ hold: false });
      if (place) keptPlaces.set(listId, place);
      else keptPlaces.delete(listId);
    };
  }, [listId]);

  const tellLatestInView = useEffectEvent((isInView: boolean) => onLatestInView?.(isInView));
  // The list reports "not at the end" for a moment whenever a reply grows, although it scrolls
  // along.
  useEffect(() => list.current?.getState().listen('isFollowingEnd', tellLatestInView), []);

  const { noteScroll, noteLayout } = useStayAtEnd(list, !start);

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
      // A new `renderRow` renders all rows again. Otherwise each renders only when its own message
      // changes.
      extraData={renderRow}
      // If this is too low, a few extra rows are drawn. If it is too high, missing rows follow in a
      // second pass.
      estimatedItemSize={64}
      estimatedListSize={{ width: window.width, height: window.height * 0.8 }}
      drawDistance={hasOpened ? undefined : 50}
      // An empty conversation has only its header, which stays at the top.
      alignItemsAtEnd={rows.length > 0}
      initialScrollAtEnd={!start}
      initialScrollIndex={start}
      maintainScrollAtEnd
      maintainScrollAtEndThreshold={FOLLOWING_DISTANCE / window.height}
      maintainVisibleContentPosition={{
        data: true,
        size: true,
        shouldRestorePosition: isHeading && ((row) => !isHeading(row)),
      }}
      // The restored scroll position need not be the end.
      onReady={() => onLatestInView?.(list.current?.getState().isFollowingEnd ?? true)}
      onScroll={noteScroll}
      onLayout={noteLayout}
      onStartReached={loadOlder}
      onStartReachedThreshold={0.5}
      // Without these boxes header and footer would shrink to their content in browsers.
      ListHeaderComponent={header && <View>{header}</View>}
      ListFooterComponent={footer && <View>{footer}</View>}
      recycleItems={false}
      {...keepsKeyboard}
      style={styles.list}
    />
  );
}

/**
 * While a panel below the list is exchanged for another one, the list is taller for a moment, and a
 * browser moves its content down. The list takes that for the reader's doing, and stays above its
 * end.
 */
function useStayAtEnd(list: RefObject<LegendListRef | null>, isAtEnd: boolean) {
  const last = useRef({ isAtEnd, height: 0 });
  return {
    noteScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      // The reader does not change the height.
      if (Math.abs(layoutMeasurement.height - last.current.height) > 1) return;
      const distance = contentSize.height - layoutMeasurement.height - contentOffset.y;
      last.current.isAtEnd = distance <= FOLLOWING_DISTANCE;
    },
    noteLayout({ nativeEvent }: LayoutChangeEvent) {
      const isResized = last.current.height > 0;
      last.current.height = nativeEvent.layout.height;
      if (isResized && last.current.isAtEnd && !list.current?.getState().isFollowingEnd) {
        void list.current?.scrollToEnd({ animated: false });
      }
    },
  };
}

function findPlace<Row>(listId: string, rows: readonly Row[], keyOf: (row: Row) => string) {
  const place = keptPlaces.get(listId);
  const index = place ? rows.findIndex((row) => keyOf(row) === place.key) : -1;
  return place && index >= 0 ? { index, viewOffset: -place.offset } : undefined;
}

const styles = StyleSheet.create({ list: { flex: 1 } });
