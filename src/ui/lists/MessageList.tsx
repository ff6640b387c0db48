import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { StillWhileCovered } from './StillWhileCovered';

export type MessageListRef = {
  scrollToLatest: () => void;
};

type MessageListProps<Row> = {
  /** Whose messages these are. The place in the list is kept under it until the app closes. */
  listId: string;
  /** Oldest first. */
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  /** Rows of one type are about as high as each other. */
  typeOf?: (row: Row) => string;
  renderRow: (row: Row, isLatest: boolean) => ReactNode;
  /** Day headings move when older messages come in before them, so no place is held by one. */
  isHeading?: (row: Row) => boolean;
  /** Called whenever the oldest row is near, but not again before its promise has settled. */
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
  /** How much of the row has left the list at its top. */
  offset: number;
};

const keptPlaces = new Map<string, Place>();

/** This near to its end, in points, the list follows what arrives there. */
const FOLLOWING_DISTANCE = 10;

/** By then a room stands, in milliseconds. */
const OPENING = 500;

/**
 * A conversation. It opens at its end, or where the person left it. At the end it stays there however
 * a reply grows; elsewhere it keeps the reader's place, whatever arrives above or below.
 */
export function MessageList<Row>(props: MessageListProps<Row>) {
  // A list that is given another conversation ends a little above its end, so each has its own.
  return (
    <StillWhileCovered>
      <MessageRows key={props.listId} {...props} />
    </StillWhileCovered>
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

  // What is in view comes first; the rows around it are wanted when somebody scrolls.
  const [hasOpened, setOpened] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOpened(true), OPENING);
    return () => clearTimeout(timer);
  }, []);

  useImperativeHandle(ref, () => ({
    scrollToLatest: () => void list.current?.scrollToEnd({ animated: false }),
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
  // While a reply grows, the end is out of sight for a moment, though the list goes with it.
  useEffect(() => list.current?.getState().listen('isFollowingEnd', tellLatestInView), []);

  function loadOlder() {
    if (isLoadingOlder.current) return;
    isLoadingOlder.current = true;
    // No `try … finally`: the compiler passes over components that hold one.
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
      renderItem={({ item, index, data }) => renderRow(item, index === data.length - 1)}
      // Rows are drawn anew for a new way of drawing them, and otherwise each for its own message.
      extraData={renderRow}
      // Too low an estimate draws a row too many; too high a one draws the missing ones in a second go.
      estimatedItemSize={64}
      estimatedListSize={{ width: window.width, height: window.height * 0.8 }}
      drawDistance={hasOpened ? undefined : 50}
      alignItemsAtEnd
      initialScrollAtEnd={!start}
      initialScrollIndex={start}
      maintainScrollAtEnd
      maintainScrollAtEndThreshold={FOLLOWING_DISTANCE / window.height}
      maintainVisibleContentPosition={{
        data: true,
        size: true,
        shouldRestorePosition: isHeading && ((row) => !isHeading(row)),
      }}
      // The place where the person left it need not be the end.
      onReady={() => onLatestInView?.(list.current?.getState().isFollowingEnd ?? true)}
      onStartReached={loadOlder}
      onStartReachedThreshold={0.5}
      // In a browser the list's own boxes would let them shrink to their content.
      ListHeaderComponent={header && <View>{header}</View>}
      ListFooterComponent={footer && <View>{footer}</View>}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
    />
  );
}

function findPlace<Row>(listId: string, rows: readonly Row[], keyOf: (row: Row) => string) {
  const place = keptPlaces.get(listId);
  const index = place ? rows.findIndex((row) => keyOf(row) === place.key) : -1;
  return place && index >= 0 ? { index, viewOffset: -place.offset } : undefined;
}

const styles = StyleSheet.create({ list: { flex: 1 } });
