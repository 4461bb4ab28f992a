import { useTimer } from '@korvane/utils';
import { sum } from 'es-toolkit/math';
import { useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { withTiming } from 'react-native-reanimated';
import { useFinger } from './finger';
import { findPlace, getWay, moveTo } from './places';

/** A row that was let go slides to its place in this time. */
const SLIDE = 150;
/** Whoever owns the list has this long to take over a new order; else the old one returns. */
const PATIENCE = 1000;

type Held = {
  key: string;
  /** All rows as they were when this one was taken. */
  keys: readonly string[];
  from: number;
  to: number;
  /** Where it was taken, from the top of the list's frame. */
  top: number;
  isReleased: boolean;
};

type Options = {
  /** The rows in the order of their owner. */
  keys: readonly string[];
  /** How far the list is scrolled. */
  getScroll: () => number;
  /** Brings a row into sight that stands so far down. */
  reveal: (top: number, height: number) => void;
  onDrop: (key: string, order: readonly string[]) => void;
};

/** Keeps the order of rows while one of them is carried, and until their owner has taken it over. */
export const useDragging = ({ keys, getScroll, reveal, onDrop }: Options) => {
  const finger = useFinger();
  const frameRef = useRef<HostInstance>(null);
  const heightsRef = useRef(new Map<string, number>());
  const startScrollRef = useRef(0);
  /** Where a finger has moved a row to, from the top of the frame. */
  const fingerRef = useRef<number>(undefined);
  const [held, setHeld] = useState<Held | null>(null);
  /** What keys have moved, until it's drawn in its new place. */
  const steppedRef = useRef<string>(undefined);
  // A finger may move twice, or leave, before anything is drawn anew.
  const heldRef = useRef(held);
  const hold = (row: Held | null) => {
    heldRef.current = row;
    setHeld(row);
  };
  const [own, setOwn] = useState({ given: '', order: keys });
  const [slideRef, cancelSlide] = useTimer();
  const [patienceRef, cancelPatience] = useTimer();

  const given = keys.join('\n');
  const rest = own.given === given ? own.order : keys;
  const order = held ? moveTo(held.keys, held.from, held.to) : rest;

  const getHeights = ({ key, keys: rows }: Pick<Held, 'key' | 'keys'>) => {
    const heights = heightsRef.current;
    return rows.map((row) => heights.get(row) ?? heights.get(key) ?? 0);
  };
  const getPlace = (row: Held, y: number) => {
    const way = y - (finger.grab.get() ?? y) + getScroll() - startScrollRef.current;
    return findPlace(getHeights(row), row.from, way);
  };

  const drop = (key: string, next: readonly string[]) => {
    setOwn({ given, order: next });
    cancelPatience();
    patienceRef.current = setTimeout(() => setOwn({ given: '', order: [] }), PATIENCE);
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
    carry(y: number) {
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
      const way = getWay(getHeights(row), row.from, to) - getScroll() + startScrollRef.current;
      finger.grab.set(null);
      finger.shift.set(withTiming(way, { duration: SLIDE }));
      hold({ ...row, to, isReleased: true });
      slideRef.current = setTimeout(() => hold(null), SLIDE);
      if (!isCancelled) drop(row.key, moveTo(row.keys, row.from, to));
    },
    /** Without a finger: by so many places. */
    step(key: string, count: number) {
      const from = order.indexOf(key);
      const to = Math.min(Math.max(from + count, 0), order.length - 1);
      if (to === from) return;
      const next = moveTo(order, from, to);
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
