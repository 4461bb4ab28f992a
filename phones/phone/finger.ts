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

/** Touches what the gesture library watches. It tells the interface thread alone of it. */
export const createFinger =
  ({ hear }: ReturnType<typeof startInterfaceThread>) =>
  ({ tag, props }: ViewNode, start: number): Finger => {
    const [handlerTag] = props.handlerTags as number[];
    let x = start;
    let y = 50;
    const tell = (eventType: number) => {
      const touch = { id: 0, x, y, absoluteX: x, absoluteY: y };
      const isHeard = hear(tag, EVENT, {
        handlerTag,
        eventType,
        allTouches: [touch],
        changedTouches: [touch],
        numberOfTouches: eventType === UP ? 0 : 1,
      });
      if (!isHeard) throw new Error('Nobody on the interface thread listens to this gesture.');
    };
    tell(DOWN);
    return {
      moveTo(nextX, nextY = y) {
        x = nextX;
        y = nextY;
        tell(MOVE);
      },
      lift: () => tell(UP),
    };
  };
