type Point = { x: number; y: number };

/** After so many milliseconds a finger rests, and no longer taps. */
const REST = 150;
const LONGEST_TAP = 500;
/** How far a finger may stray that rests or taps. */
const STRAY = 10;
/** How far to the right it has to go until it slides over the bar. */
const SLIDE_START = 25;

/** Tells apart what a finger, or the mouse, does on one button: tap, rest there, slide on. */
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
      }, REST);
    },
    /** Answers whether it slides by now. */
    move({ x, y }: Point) {
      if (!start) return false;
      if (Math.hypot(x - start.x, y - start.y) > STRAY) {
        hasStrayed = true;
        // The page is about to scroll.
        if (!isResting) clearTimeout(timer);
      }
      if (isResting && x - start.x > SLIDE_START) isSliding = true;
      return isSliding;
    },
    /** Answers whether that was a tap. */
    end() {
      const isTap = start !== undefined && !hasStrayed && Date.now() - start.at < LONGEST_TAP;
      stop();
      return isTap;
    },
    isResting: () => isResting,
  };
};
