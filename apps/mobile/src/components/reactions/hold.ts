export type Point = { x: number; y: number };

/** A position on the screen, and how far the finger has moved to the right. */
export type Slide = Point & { distance: number };

/** After this time, a touch is a long press. */
const LONG_PRESS_MS = 150;
const MAX_TAP_MS = 500;
/** A tap or a long press may move this far. */
const MAX_MOVE = 10;
/** How far to the right the finger must move before it slides over the bar. */
const SLIDE_START = 25;

/** Distinguishes taps, long presses and slides of a finger or the mouse on a button. */
export const createHold = () => {
  let start: (Point & { at: number }) | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let hasStrayed = false;
  let isResting = false;
  let isSliding = false;

  const stop = () => {
    clearTimeout(timer);
    start = undefined;
    hasStrayed = false;
    isResting = false;
    isSliding = false;
  };

  return {
    begin(point: Point, onRest: () => void) {
      stop();
      start = { ...point, at: Date.now() };
      timer = setTimeout(() => {
        isResting = true;
        onRest();
      }, LONG_PRESS_MS);
    },
    /** Returns undefined until the finger slides. */
    move({ x, y }: Point): Slide | undefined {
      if (!start) return undefined;
      if (Math.hypot(x - start.x, y - start.y) > MAX_MOVE) {
        hasStrayed = true;
        // The user is scrolling the page.
        if (!isResting) clearTimeout(timer);
      }
      const distance = x - start.x;
      if (isResting && distance > SLIDE_START) isSliding = true;
      return isSliding ? { x, y, distance } : undefined;
    },
    /** Returns whether the touch was a tap. */
    end() {
      const isTap = start !== undefined && !hasStrayed && Date.now() - start.at < MAX_TAP_MS;
      stop();
      return isTap;
    },
    isResting: () => isResting,
  };
};
