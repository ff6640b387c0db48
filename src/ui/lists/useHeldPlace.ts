import type { LegendListRef } from '@legendapp/list/react-native';
import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { hasJustTyped } from '@/ui/controls/typing';

/** The end of a conversation, or one of its lines. */
type Place = 'end' | Line;

type Line = {
  /** The key of its row. */
  key: string;
  /** How far the line is below the beginning of the row, in points. */
  offset: number;
};

const firstLine = (key: string): Line => ({ key, offset: 0 });

/** Where people have left conversations above the end. */
const leftAt = new Map<string, Line>();

/**
 * If the person is at most this far from the end, the list scrolls along with new content. In
 * points.
 */
export const FOLLOWING_DISTANCE = 10;

/**
 * The largest distance between the last line of a text and the end, in points. Only smileys and empty
 * space are there.
 */
const BELOW_LAST_LINE = 70;

type Conversation = {
  list: RefObject<LegendListRef | null>;
  listId: string;
  /** The position of a row in the list, or -1. */
  indexOf: (key: string) => number;
  /** The keys of the rows that the person is about to read. */
  unread: readonly string[];
  onLatestInView?: (isInView: boolean) => void;
};

/**
 * The place that a conversation holds while its rows and its height change: its end, or the line at
 * its upper edge. Only the person leaves an unread line behind: the list stops following its end
 * when such a line has reached the upper edge.
 */
export function useHeldPlace({ list, listId, indexOf, unread, onLatestInView }: Conversation) {
  const findStart = (): Place =>
    [leftAt.get(listId), ...unread.map(firstLine)].find((line) => line && indexOf(line.key) >= 0) ??
    'end';
  const [start] = useState(findStart);
  /** Undefined until the list has opened. */
  const held = useRef<Place>(undefined);
  /** The height of the list, in points. */
  const height = useRef(0);

  useLayoutEffect(
    () => () => {
      if (held.current === 'end') leftAt.delete(listId);
      else if (held.current) leftAt.set(listId, held.current);
    },
    [listId],
  );

  function notePlace() {
    const state = list.current?.getState();
    if (!state) return;
    // Whenever a reply grows, the list is above its end for a moment, although it follows it.
    const isAtEnd = state.isFollowingEnd || state.distanceFromEnd <= FOLLOWING_DISTANCE;
    held.current = isAtEnd ? 'end' : list.current?.anchorVisibleContent({ hold: false });
    onLatestInView?.(isAtEnd);
  }

  async function goTo(place: Place) {
    const scroll = () =>
      place === 'end'
        ? list.current?.scrollToEnd({ animated: false })
        : list.current?.scrollToKey({
            key: place.key,
            viewOffset: -place.offset,
            viewPosition: 0,
            animated: false,
          });
    await scroll();
    // Until now, the list had only estimates of the rows that it hadn't drawn.
    await scroll();
    // A list that is already there doesn't scroll.
    notePlace();
  }

  const scrolled = () => list.current?.getState().scroll ?? 0;

  /** How far the list would be scrolled with the beginning of this row at its upper edge. */
  function scrollOf(key: string) {
    const row = list.current?.anchorVisibleContent({ key, hold: false });
    return row ? scrolled() - row.offset : -Infinity;
  }

  function scrollToLatest(stopAt = '') {
    void goTo(scrollOf(stopAt) > scrolled() + 1 ? firstLine(stopAt) : 'end');
  }

  /** Goes back to the beginning of the row if the end of the conversation is too far below it. */
  function endAt(key: string) {
    const { distanceFromEnd = 0 } = list.current?.getState() ?? {};
    if (scrolled() + distanceFromEnd > scrollOf(key) + 1) void goTo(firstLine(key));
  }

  /**
   * While the person is writing, the messages move only as far as necessary. They move one point
   * further than that, since phones round to their pixels.
   */
  function revealLastLine(distanceFromEnd: number) {
    const offset = scrolled() + distanceFromEnd - BELOW_LAST_LINE + 1;
    void list.current?.scrollToOffset({ offset, animated: false });
  }

  /**
   * A tap can make a message higher. Without this, a message whose beginning is above the list would
   * grow upwards, and its text would leave the finger.
   */
  function holdLine() {
    if (held.current !== 'end') list.current?.anchorVisibleContent();
  }

  const placing = {
    initialScrollAtEnd: start === 'end',
    // The list can open only at the beginning of a row, because it does not know its height yet.
    initialScrollIndex:
      start !== 'end' && start.offset >= 0 ? { index: indexOf(start.key) } : undefined,
    onReady() {
      // A reply may have arrived since the list was first rendered.
      const place = findStart();
      if (place !== 'end') void goTo(place);
      notePlace();
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { scrollLength = 0 } = list.current?.getState() ?? {};
      // When another panel replaces the panel below the list, the list is taller for a moment, and
      // a browser moves its content down. It wasn't the person who scrolled.
      if (Math.abs(nativeEvent.layoutMeasurement.height - scrollLength) <= 1) notePlace();
    },
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      const loss = height.current - layout.height;
      height.current = layout.height;
      const { isFollowingEnd, distanceFromEnd = Infinity } = list.current?.getState() ?? {};
      const wasLastLineInView = distanceFromEnd - loss <= BELOW_LAST_LINE;
      const isCovered = wasLastLineInView && distanceFromEnd > BELOW_LAST_LINE;
      // Nothing may cover the last line, which is often a question.
      if (held.current && held.current !== 'end' && isCovered) {
        if (hasJustTyped()) revealLastLine(distanceFromEnd);
        else held.current = 'end';
      }
      if (held.current === 'end' && !isFollowingEnd) void goTo('end');
    },
    onTouchStart: holdLine,
    // A mouse doesn't touch.
    onPointerDown: holdLine,
    onItemSizeChanged() {
      if (held.current !== 'end') return;
      const next = unread.find((key) => scrollOf(key) >= scrolled() - 1);
      // The list can't scroll before it has taken in all new heights.
      if (next) queueMicrotask(() => endAt(next));
    },
  };
  return { placing, scrollToLatest };
}
