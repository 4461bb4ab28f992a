/** Nobody reacts to a change faster than this. */
const REACTION_MS = 350;
/** The longest time between the two presses of a double press, and the longest distance. */
const DOUBLE_PRESS_MS = 500;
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
 * - where another control has taken the last press: the second press of a double press, and a press
 *   on what has just appeared there
 * - everywhere: a press on a row that has just moved, or has replaced another one
 */
export const takePress = (press: Press) => {
  const { control, start, shownAt, movedAt } = press;
  const isTooEarly = (change = Number.NEGATIVE_INFINITY) => start.timestamp - change < REACTION_MS;
  const isRepeated =
    last !== undefined &&
    last.control !== control &&
    Math.hypot(start.pageX - last.start.pageX, start.pageY - last.start.pageY) < REACH &&
    (start.timestamp - last.end < DOUBLE_PRESS_MS || isTooEarly(shownAt));
  if (isRepeated || isTooEarly(movedAt)) return false;
  last = press;
  return true;
};
