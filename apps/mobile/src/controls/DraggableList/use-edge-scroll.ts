import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList, NativeScrollEvent } from 'react-native';

/** A row dragged this close to the top or bottom of the list makes the list scroll. */
const EDGE = 64;
/** Pixels per millisecond, at the very edge. */
const SPEED = 0.8;

/** The scroll position of a list, and functions that scroll it. */
export const useScroll = <Item>() => {
  const listRef = useRef<FlatList<Item>>(null);
  const stateRef = useRef({ offset: 0, height: 0, contentHeight: 0 });
  return {
    listRef,
    stateRef,
    getOffset: () => stateRef.current.offset,
    onScroll({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
      stateRef.current = {
        offset: contentOffset.y,
        height: layoutMeasurement.height,
        contentHeight: contentSize.height,
      };
    },
    /** Scrolls just far enough to show a row. A long list only then mounts it. */
    reveal(top: number, rowHeight: number) {
      const { offset, height } = stateRef.current;
      const next = Math.min(top, Math.max(offset, top + rowHeight - height));
      if (next !== offset) listRef.current?.scrollToOffset({ offset: next, animated: false });
    },
    setHeight(height: number) {
      stateRef.current.height = height;
    },
    setContentHeight(height: number) {
      stateRef.current.contentHeight = height;
    },
  };
};

type Options = {
  scroll: ReturnType<typeof useScroll>;
  /** The position of the finger, from the top of the list. */
  fingerRef: RefObject<number | undefined>;
  isHolding: boolean;
  onScrolled: (y: number) => void;
};

/** Scrolls a list while a row is dragged near its top or bottom. */
export const useEdgeScroll = ({ scroll, fingerRef, isHolding, onScrolled }: Options) => {
  const { listRef, stateRef } = scroll;
  const scrollOn = useEffectEvent((time: number) => {
    const { offset, height, contentHeight } = stateRef.current;
    const y = fingerRef.current;
    if (y === undefined || height === 0) return;
    const depth = Math.max(y - height + EDGE, 0) - Math.max(EDGE - y, 0);
    const distance = (Math.min(Math.max(depth, -EDGE), EDGE) / EDGE) * SPEED * time;
    const next = Math.max(Math.min(offset + distance, contentHeight - height), 0);
    if (distance === 0 || next === offset) return;
    stateRef.current.offset = next;
    listRef.current?.scrollToOffset({ offset: next, animated: false });
    onScrolled(y);
  });

  useEffect(() => {
    if (!isHolding) return;
    return onEachFrame((time) => scrollOn(time));
  }, [isHolding]);
};

/** Calls the task in each frame, with the milliseconds since the previous one. */
const onEachFrame = (task: (time: number) => void) => {
  let last = performance.now();
  const run = (now: number) => {
    task(now - last);
    last = now;
    frame = requestAnimationFrame(run);
  };
  let frame = requestAnimationFrame(run);
  return () => cancelAnimationFrame(frame);
};
