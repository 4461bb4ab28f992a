/** Nobody reacts to a change faster than this. */
const REACTION_MS = 350;
/** The longest time and distance between the presses of a series. */
const SERIES_MS = 500;
const REACH = 24;

/** The time has the same zero as `performance.now()`. */
export type Touch = { pageX: number; pageY: number; timestamp: number };

type Press = {
  /** The same value for each press of the same control. */
  control: unknown;
  start: Touch;
  /** When the finger was lifted. */
  end: number;
  /** When the control has appeared. */
  shownAt?: number;
  /** When the row around the control has moved, or has replaced another one. */
  movedAt?: number;
};

let last: Press | undefined;

/**
 * Returns whether a press was meant for the control that got it, and remembers it if so. A press that
 * follows a change too quickly was meant for what the user had seen before it:
 * - where another control has taken the last press: the further presses of a series such as a double
 *   press, and a press on what has just appeared there
 * - everywhere: a press on a row that has just moved, or has replaced another one
 */
export const takePress = (press: Press) => {
  const { control, start, shownAt, movedAt } = press;
  const isTooEarly = (change = Number.NEGATIVE_INFINITY) => start.timestamp - change < REACTION_MS;

  if (last && last.control !== control && isNear(last.start, start)) {
    if (start.timestamp - last.end < SERIES_MS || isTooEarly(shownAt)) {
      last.end = press.end;
      return false;
    }
  }
  if (isTooEarly(movedAt)) return false;
  last = press;
  return true;
};

const isNear = (one: Touch, other: Touch) =>
  Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) < REACH;
