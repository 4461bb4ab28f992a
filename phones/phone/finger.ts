import type { ViewNode } from '../device/renderer.ts';
import type { startInterfaceThread } from '../interface-thread/index.ts';
import type { Display } from './display.ts';

const EVENT = 'onGestureHandlerReanimatedTouchEvent';
/** The types of touch events in the gesture library. */
const DOWN = 1;
const MOVE = 2;
const UP = 3;

export interface Finger {
  moveTo(x: number, y?: number): void;
  lift(): void;
}

/**
 * Simulates a finger on a view with gestures. The gesture library handles touches on the UI thread,
 * and registers its handler shortly after the view is rendered. Returns undefined until then.
 */
export const createFinger =
  ({ dispatchEvent }: ReturnType<typeof startInterfaceThread>, { measure }: Display) =>
  ({ tag, props }: ViewNode, start: number): Finger | undefined => {
    const [handlerTag] = props.handlerTags as number[];
    const { pageX = 0, pageY = 0, height = 0 } = measure(tag) ?? {};
    let x = start;
    let y = Math.min(50, height / 2);
    const send = (eventType: number) => {
      const touch = { id: 0, x: x - pageX, y, absoluteX: x, absoluteY: pageY + y };
      return dispatchEvent(tag, EVENT, {
        handlerTag,
        eventType,
        allTouches: [touch],
        changedTouches: [touch],
        numberOfTouches: eventType === UP ? 0 : 1,
      });
    };
    const sendOrFail = (eventType: number) => {
      if (!send(eventType)) throw new Error('The gesture has no handler any more.');
    };
    if (!send(DOWN)) return undefined;
    return {
      moveTo(nextX, nextY = y) {
        x = nextX;
        y = nextY;
        sendOrFail(MOVE);
      },
      lift: () => sendOrFail(UP),
    };
  };
