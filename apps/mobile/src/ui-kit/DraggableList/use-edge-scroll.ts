import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList, NativeScrollEvent } from 'react-native';

/** So near to an end of the list a row that is carried makes it scroll. */
const EDGE = 64;
/** Points in a millisecond, at the very end. */
const SPEED = 0.8;

/** How far a list is scrolled, and a way to scroll it. */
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
    /** Scrolls no further than it takes to see a row, which a long list draws only then. */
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
  /** Where the finger is, from the top of the list. */
  fingerRef: RefObject<number | undefined>;
  isHolding: boolean;
  onScrolled: (y: number) => void;
};

/** Scrolls a list while a row is held over one of its ends. */
export const useEdgeScroll = ({ scroll, fingerRef, isHolding, onScrolled }: Options) => {
  const { listRef, stateRef } = scroll;
  const goOn = useEffectEvent((time: number) => {
    const { offset, height, contentHeight } = stateRef.current;
    const y = fingerRef.current;
    if (y === undefined || height === 0) return;
    const depth = Math.max(y - height + EDGE, 0) - Math.max(EDGE - y, 0);
    const way = (Math.min(Math.max(depth, -EDGE), EDGE) / EDGE) * SPEED * time;
    const next = Math.max(Math.min(offset + way, contentHeight - height), 0);
    if (way === 0 || next === offset) return;
    stateRef.current.offset = next;
    listRef.current?.scrollToOffset({ offset: next, animated: false });
    onScrolled(y);
  });

  useEffect(() => {
    if (!isHolding) return;
    return onEachFrame((time) => goOn(time));
  }, [isHolding]);
};

/** Tells the time since the frame before. */
const onEachFrame = (task: (time: number) => void) => {
  let last = performance.now();
  const goOn = (now: number) => {
    task(now - last);
    last = now;
    frame = requestAnimationFrame(goOn);
  };
  let frame = requestAnimationFrame(goOn);
  return () => cancelAnimationFrame(frame);
};
