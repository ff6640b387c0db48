import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';

import { type Drag, placeDuring } from '../sorting';
import { SortableRow } from './SortableRow';

type SortableListProps<Item extends { id: string }> = {
  items: readonly Item[];
  nameOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement | null;
  /** All rows have the same height, in points. */
  rowHeight: number;
  /** If it is missing, nobody can move the rows. */
  onMove?: (move: Drag) => void;
};

/** How far the list scrolls in each frame while a row is held at an edge, in points. */
const SCROLL_STEP = 8;
const FRAME = 16;

type Grip = {
  row: Animated.Value;
  /** The positions of the row, the finger and the list when the person picked up the row. */
  top: number;
  finger: number;
  scrolled: number;
};

/** A list whose rows people can move: with a finger after a long press, or with the arrow keys. */
export function SortableList<Item extends { id: string }>({
  items,
  nameOf,
  renderItem,
  rowHeight,
  onMove,
}: SortableListProps<Item>) {
  const [drag, setDrag] = useState<Drag>();
  const grip = useRef<Grip>(undefined);
  const finger = useRef(0);
  const scroller = useRef<ScrollViewInstance>(null);
  const view = useRef({ top: 0, height: 0 });
  const isDragging = drag !== undefined;
  const height = items.length * rowHeight;

  const scrollTo = (y: number) => scroller.current?.scrollTo({ y, animated: false });

  function take(index: number, row: Animated.Value, at: number) {
    grip.current = { row, top: index * rowHeight, finger: at, scrolled: view.current.top };
    finger.current = at;
    setDrag({ from: index, to: index });
  }

  /** Keeps the row below the finger, even if the list has scrolled. */
  function follow() {
    if (!grip.current) return 0;
    const { row, top, finger: start, scrolled } = grip.current;
    const now = top + finger.current - start + view.current.top - scrolled;
    row.setValue(now);
    const to = Math.min(items.length - 1, Math.max(0, Math.round(now / rowHeight)));
    setDrag((known) => (known && known.to !== to ? { ...known, to } : known));
    return now;
  }

  function drop() {
    grip.current = undefined;
    setDrag(undefined);
    if (drag && drag.from !== drag.to) onMove?.(drag);
  }

  const scrollAtEdge = useEffectEvent(() => {
    const top = follow();
    const { top: first, height: seen } = view.current;
    if (top < first && first > 0) scrollTo(first - SCROLL_STEP);
    if (top + rowHeight > first + seen && first + seen < height) scrollTo(first + SCROLL_STEP);
  });
  useEffect(() => {
    if (!isDragging) return undefined;
    const timer = setInterval(scrollAtEdge, FRAME);
    return () => clearInterval(timer);
  }, [isDragging]);

  function step(from: number, by: number) {
    const to = from + by;
    if (to < 0 || to >= items.length) return;
    onMove?.({ from, to });
    const { top, height: seen } = view.current;
    scrollTo(Math.min(to * rowHeight, Math.max(top, (to + 1) * rowHeight - seen)));
  }

  function noteScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    view.current.top = nativeEvent.contentOffset.y;
    follow();
  }

  return (
    <ScrollView
      ref={scroller}
      scrollEnabled={!isDragging}
      scrollEventThrottle={FRAME}
      onScroll={noteScroll}
      onLayout={({ nativeEvent }) => {
        view.current.height = nativeEvent.layout.height;
      }}
      style={styles.list}
    >
      <View style={{ height }}>
        {items.map((item, index) => (
          <SortableRow
            key={item.id}
            name={nameOf(item)}
            position={{ now: index + 1, max: items.length }}
            height={rowHeight}
            top={placeDuring(drag, index) * rowHeight}
            isHeld={drag?.from === index}
            canMove={onMove !== undefined}
            onTake={(row, at) => take(index, row, at)}
            onDrag={(at) => {
              finger.current = at;
              follow();
            }}
            onDrop={drop}
            onStep={(by) => step(index, by)}
          >
            {renderItem(item)}
          </SortableRow>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
