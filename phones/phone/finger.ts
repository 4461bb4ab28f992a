import type { ViewNode } from '../device/renderer.ts';
import type { startInterfaceThread } from '../interface-thread/index.ts';

const EVENT = 'onGestureHandlerReanimatedTouchEvent';
/** The kinds of touches, by the numbers of the gesture library. */
const DOWN = 1;
const MOVE = 2;
const UP = 3;

export interface Finger {
  moveTo(x: number, y?: number): void;
  lift(): void;
}

/**
 * Touches what the gesture library watches. It tells the interface thread alone of it, which begins to
 * listen a moment after the view is there: until then there is no finger.
 */
export const createFinger =
  ({ hear }: ReturnType<typeof startInterfaceThread>) =>
  ({ tag, props }: ViewNode, start: number): Finger | undefined => {
    const [handlerTag] = props.handlerTags as number[];
    let x = start;
    let y = 50;
    const tell = (eventType: number) => {
      const touch = { id: 0, x, y, absoluteX: x, absoluteY: y };
      return hear(tag, EVENT, {
        handlerTag,
        eventType,
        allTouches: [touch],
        changedTouches: [touch],
        numberOfTouches: eventType === UP ? 0 : 1,
      });
    };
    const tellOn = (eventType: number) => {
      if (!tell(eventType)) throw new Error('Nobody listens to this gesture any more.');
    };
    if (!tell(DOWN)) return undefined;
    return {
      moveTo(nextX, nextY = y) {
        x = nextX;
        y = nextY;
        tellOn(MOVE);
      },
      lift: () => tellOn(UP),
    };
  };
