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
  onLatestInView?: (isInView: boolean) => void;
  ref?: Ref<MessageListRef>;
};

type Place = {
  key: string;
  /** How much of the first visible row is hidden above the list, in points. */
  offset: number;
};

const keptPlaces = new Map<string, Place>();

/**
 * If the person is at most this far from the end, the list scrolls along with new content. In
 * points.
 */
const FOLLOWING_DISTANCE = 10;

/** The time until the visible rows are drawn, in milliseconds. */
const OPENING = 500;

/**
 * The list of a conversation. It opens at its end, or at the position where the person left it. At
 * the end, it scrolls along with a growing reply. Elsewhere, the visible messages stay in place,
 * whatever is added above or below them.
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
  onLatestInView,
  ref,
}: MessageListProps<Row>) {
  const list = useRef<LegendListRef>(null);
  const isLoadingOlder = useRef(false);
  const [start] = useState(() => findPlace(listId, rows, keyOf));
  const window = Dimensions.get('window');

  // Rows outside of the visible part are drawn later, since people need them only for scrolling.
  const hasOpened = useHasPassed(OPENING);

  useImperativeHandle(ref, () => ({
    async scrollToLatest() {
      await list.current?.scrollToEnd({ animated: false });
      // Until now, the list had only an estimate of the new row's height.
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
  // Whenever a reply grows, the list reports "not at the end" for a moment, although it scrolls
  // along.
  useEffect(() => list.current?.getState().listen('isFollowingEnd', tellLatestInView), []);

  const { noteScroll, noteLayout } = useStayAtEnd(list, !start);

  function open() {
    if (start) void scrollInto(start);
    // The list may open at a restored position that is not the end.
    onLatestInView?.(list.current?.getState().isFollowingEnd ?? true);
  }

  /**
   * The list opens at the beginning of the row. It could not open further down, because it knows
   * the height of the row only now.
   */
  async function scrollInto({ key, offset }: Place) {
    const place = { key, viewOffset: -offset, viewPosition: 0, animated: false };
    await list.current?.scrollToKey(place);
    // A phone may have stopped too early, since the list had only estimates of the rows below.
    await list.current?.scrollToKey(place);
  }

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
      initialScrollAtEnd={!start}
      initialScrollIndex={start && { index: start.index }}
      maintainScrollAtEnd
      maintainScrollAtEndThreshold={FOLLOWING_DISTANCE / window.height}
      maintainVisibleContentPosition={{
        data: true,
        size: true,
        shouldRestorePosition: isHeading && ((row) => !isHeading(row)),
      }}
      onReady={open}
      onScroll={noteScroll}
      onLayout={noteLayout}
      onStartReached={loadOlder}
      onStartReachedThreshold={0.5}
      // In browsers, header and footer would shrink to their content without these boxes.
      ListHeaderComponent={header && <View>{header}</View>}
      ListFooterComponent={footer && <View>{footer}</View>}
      recycleItems={false}
      {...keepsKeyboard}
      style={styles.list}
    />
  );
}

/**
 * When another panel replaces the panel below the list, the list is taller for a moment, and a
 * browser moves its content down. The list would think that the person has scrolled, and stay above
 * its end.
 */
function useStayAtEnd(list: RefObject<LegendListRef | null>, isAtEnd: boolean) {
  const last = useRef({ isAtEnd, height: 0 });
  return {
    noteScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      // The height has changed, so it wasn't the person who scrolled.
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
  return place && index >= 0 ? { ...place, index } : undefined;
}

const styles = StyleSheet.create({ list: { flex: 1 } });
