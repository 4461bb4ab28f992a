import { IS_WEB } from '@korvane/platform';

/** Nobody reacts to a change faster than this. */
const REACTION_MS = 350;
/**
 * No touch is handled this late. One that seems to be so much older than a change has another clock,
 * as in iOS 11.3, where that of touches stopped while the phone slept.
 */
const CLOCK_DIFFERENCE_MS = 5000;
/** The longest time and distance between the presses of a series. */
const SERIES_MS = 500;
const REACH = 24;

/** The time has the same zero as `performance.now()`. */
export type Touch = { pageX: number; pageY: number; timestamp: number };

type Press = {
  /** The same value for each press of the same control. */
  control: unknown;
  start: Touch;
  /** When the finger was lifted, or when a further touch of the series has begun. */
  end: number;
  /** When the control has appeared. */
  shownAt?: number;
  /** When the control has come to rest, or its row has replaced another one. */
  movedAt?: number;
};

let last: Press | undefined;

/**
 * Returns whether a press was meant for the control that got it, and remembers it if so. A press that
 * follows a change too quickly was meant for what the user had seen before it:
 * - where another control has taken the last press: the further presses of a series such as a double
 *   press, and a press on what has just appeared there
 * - everywhere: a press on what has just moved, or on a row that has replaced another one
 */
export const takePress = (press: Press) => {
  const { control, start, shownAt, movedAt } = press;
  const isTooEarly = (change = Number.NEGATIVE_INFINITY) => {
    const delay = start.timestamp - change;
    return delay < REACTION_MS && delay > -CLOCK_DIFFERENCE_MS;
  };

  const isOfAnother = last !== undefined && last.control !== control && isNear(last.start, start);
  if (isOfAnother && (isInSeries(start) || isTooEarly(shownAt))) return false;
  if (isTooEarly(movedAt)) return false;
  last = press;
  return true;
};

/**
 * To be called for each touch of the screen. It prolongs a series of quick touches at one place, also
 * if nothing takes them, such as a sheet that is still moving.
 */
export const noteTouch = (touch: Touch) => {
  if (last && isNear(last.start, touch) && isInSeries(touch)) last.end = touch.timestamp;
};
if (IS_WEB) {
  const note = ({ pageX, pageY, timeStamp }: PointerEvent) =>
    noteTouch({ pageX, pageY, timestamp: timeStamp });
  addEventListener('pointerdown', note, true);
}

/**
 * A touch from before the last press belongs to no series. It has pressed nothing itself, for instance
 * because the user scrolled, and a keyboard or screen reader now presses its control.
 */
const isInSeries = ({ timestamp }: Touch) =>
  last !== undefined && timestamp >= last.start.timestamp && timestamp - last.end < SERIES_MS;
const isNear = (one: Touch, other: Touch) =>
  Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) < REACH;
