import { useTimer } from '@korvane/utils';
import { sum } from 'es-toolkit/math';
import { useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { withTiming } from 'react-native-reanimated';
import { useFinger } from './finger';
import { findPlace, getDistance, moveItem } from './places';

/** How long a released row takes to slide to its place. */
const SLIDE_MS = 150;
/** The parent has this long to apply a new order. After that, the old one returns. */
const NEW_ORDER_TIMEOUT_MS = 1000;

type Held = {
  key: string;
  /** The order of all rows when the drag began. */
  keys: readonly string[];
  from: number;
  to: number;
  /** Where the row was when the drag began, from the top of the list's frame. */
  top: number;
  isReleased: boolean;
};

type Options = {
  /** The rows in the order of `data`. */
  keys: readonly string[];
  /** How far the list is scrolled. */
  getScroll: () => number;
  /** Scrolls to a row at this distance from the top of the list. */
  reveal: (top: number, height: number) => void;
  onDrop: (key: string, order: readonly string[]) => void;
};

/**
 * Holds the order of the rows while one of them is dragged, and until the parent has applied it.
 */
export const useDragging = ({ keys, getScroll, reveal, onDrop }: Options) => {
  const finger = useFinger();
  const frameRef = useRef<HostInstance>(null);
  const heightsRef = useRef(new Map<string, number>());
  const startScrollRef = useRef(0);
  /** Where the finger has dragged a row to, from the top of the frame. */
  const fingerRef = useRef<number>(undefined);
  const [held, setHeld] = useState<Held | null>(null);
  /** The row that a key has moved, until it is drawn in its new place. */
  const steppedRef = useRef<string>(undefined);
  // A ref as well, because the finger may move again or leave before the next render.
  const heldRef = useRef(held);
  const hold = (row: Held | null) => {
    heldRef.current = row;
    setHeld(row);
  };
  const [own, setOwn] = useState({ given: '', order: keys });
  const [slideRef, cancelSlide] = useTimer();
  const [orderTimerRef, cancelOrderTimer] = useTimer();

  const given = keys.join('\n');
  const rest = own.given === given ? own.order : keys;
  const order = held ? moveItem(held.keys, held.from, held.to) : rest;

  const getHeights = ({ key, keys: rows }: Pick<Held, 'key' | 'keys'>) => {
    const heights = heightsRef.current;
    return rows.map((row) => heights.get(row) ?? heights.get(key) ?? 0);
  };
  const getPlace = (row: Held, y: number) => {
    const distance = y - (finger.grab.get() ?? y) + getScroll() - startScrollRef.current;
    return findPlace(getHeights(row), row.from, distance);
  };

  const drop = (key: string, next: readonly string[]) => {
    setOwn({ given, order: next });
    cancelOrderTimer();
    orderTimerRef.current = setTimeout(
      () => setOwn({ given: '', order: [] }),
      NEW_ORDER_TIMEOUT_MS,
    );
    onDrop(key, next);
  };

  return {
    finger,
    frameRef,
    fingerRef,
    held,
    order,
    measure: (key: string, height: number) => heightsRef.current.set(key, height),
    take(key: string, row: HostInstance | null) {
      const frame = frameRef.current;
      const isFree = !heldRef.current || heldRef.current.isReleased;
      if (!row || !frame || !isFree) return;
      cancelSlide();
      const from = order.indexOf(key);
      const top = row.getBoundingClientRect().top - frame.getBoundingClientRect().top;
      startScrollRef.current = getScroll();
      fingerRef.current = undefined;
      finger.shift.set(0);
      finger.grab.set(finger.y.get());
      hold({ key, keys: order, from, to: from, top, isReleased: false });
    },
    drag(y: number) {
      const row = heldRef.current;
      if (!row || row.isReleased) return;
      fingerRef.current = y;
      const to = getPlace(row, y);
      if (to !== row.to) hold({ ...row, to });
    },
    release(isCancelled: boolean) {
      const row = heldRef.current;
      if (!row || row.isReleased) return;
      const to = isCancelled ? row.from : getPlace(row, finger.y.get());
      const distance =
        getDistance(getHeights(row), row.from, to) - getScroll() + startScrollRef.current;
      finger.grab.set(null);
      finger.shift.set(withTiming(distance, { duration: SLIDE_MS }));
      hold({ ...row, to, isReleased: true });
      slideRef.current = setTimeout(() => hold(null), SLIDE_MS);
      if (!isCancelled) drop(row.key, moveItem(row.keys, row.from, to));
    },
    /** Moves a row by some places, for keys and screen readers. */
    step(key: string, count: number) {
      const from = order.indexOf(key);
      const to = Math.min(Math.max(from + count, 0), order.length - 1);
      if (to === from) return;
      const next = moveItem(order, from, to);
      steppedRef.current = key;
      drop(key, next);
      const heights = getHeights({ key, keys: next });
      reveal(sum(heights.slice(0, to)), heights[to] ?? 0);
    },
    takeArrival(key: string) {
      const isArriving = steppedRef.current === key;
      if (isArriving) steppedRef.current = undefined;
      return isArriving;
    },
  };
};
