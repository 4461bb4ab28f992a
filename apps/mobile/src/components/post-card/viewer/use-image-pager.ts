import { clamp } from 'es-toolkit/math';
import { useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import {
  type Grip,
  getGrip,
  keepInView,
  NO_ZOOM,
  type Point,
  type Size,
  type Zoom,
  zoomAt,
  zoomWith,
} from './zoom';

interface Options {
  count: number;
  firstIndex: number;
  screen: Size;
  /** The size of a picture as it is rendered. */
  getPictureSize: (index: number) => Size;
  /** How far down a picture must be dragged to close the viewer. */
  swipeDownThreshold: number;
  onSwipeDown: () => void;
}

/** The effect of a touch: change the picture, drag it down, or zoom. "open" means undecided. */
type Purpose = 'open' | 'turn' | 'drop' | 'zoom';

interface Touch {
  purpose: Purpose;
  fingers: number;
  from: Grip;
  latest: Grip;
  /** The start of the touch, to distinguish a fast swipe from a slow drag. */
  time: number;
  /** The zoom at the start of the touch. */
  zoom: Zoom;
}

/** Smaller movements are ignored, because a finger never rests completely. */
const MIN_DRAG_DISTANCE = 8;
const MAX_FLICK_MS = 250;
const MIN_FLICK_DISTANCE = 40;
/** Two taps within this time and distance are a double tap. */
const DOUBLE_TAP_MS = 300;
const DOUBLE_TAP_DISTANCE = 40;
const DOUBLE_TAP_ZOOM = 2.5;
/** Slows the drag beyond the first or last picture. */
const RESISTANCE = 0.3;
const SETTLED = { duration: 220 };

/** The gestures of the viewer: pictures can be swiped, enlarged and dragged down. */
export const useImagePager = ({
  count,
  firstIndex,
  screen,
  getPictureSize,
  swipeDownThreshold,
  onSwipeDown,
}: Options) => {
  const [index, setIndex] = useState(firstIndex);
  /** The position in pages. */
  const turned = useSharedValue(firstIndex);
  const dropped = useSharedValue(0);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const touchRef = useRef<Touch>(null);
  const zoomRef = useRef(NO_ZOOM);
  const tapRef = useRef<Point & { time: number }>(null);

  const showZoom = (zoom: Zoom, isAnimated = false) => {
    zoomRef.current = zoom;
    const move = (value: number) => (isAnimated ? withTiming(value, SETTLED) : value);
    scale.set(move(zoom.scale));
    x.set(move(zoom.x));
    y.set(move(zoom.y));
  };
  const settleZoom = (zoom: Zoom) =>
    showZoom(keepInView(zoom, getPictureSize(index), screen), true);

  const turnTo = (page: number) => {
    const next = clamp(page, 0, count - 1);
    if (next !== index) showZoom(NO_ZOOM);
    setIndex(next);
    turned.set(withTiming(next, SETTLED));
  };

  const move = (touch: Touch, to: Grip) => {
    const moved = { x: to.x - touch.from.x, y: to.y - touch.from.y };
    if (touch.purpose === 'open') touch.purpose = findPurpose(touch, moved);
    if (touch.purpose === 'zoom') showZoom(zoomWith(touch.zoom, touch.from, to));
    if (touch.purpose === 'drop') dropped.set(moved.y * (moved.y < 0 ? RESISTANCE : 1));
    if (touch.purpose === 'turn') {
      const place = index - moved.x / screen.width;
      const isBeyond = place < 0 || place > count - 1;
      turned.set(isBeyond ? index - (moved.x / screen.width) * RESISTANCE : place);
    }
  };

  const release = ({ purpose, from, latest, time }: Touch) => {
    const moved = { x: latest.x - from.x, y: latest.y - from.y };
    if (purpose === 'open') return tap(latest);
    if (purpose === 'zoom') return settleZoom(zoomRef.current);
    if (purpose === 'drop') {
      if (moved.y > swipeDownThreshold) onSwipeDown();
      else dropped.set(withTiming(0, SETTLED));
      return;
    }
    const isFlick = Date.now() - time < MAX_FLICK_MS && Math.abs(moved.x) > MIN_FLICK_DISTANCE;
    const isTurned = isFlick || Math.abs(moved.x) > screen.width / 2;
    turnTo(isTurned ? index - Math.sign(moved.x) : index);
  };

  const tap = ({ x, y }: Point) => {
    const former = tapRef.current;
    const time = Date.now();
    const isDouble =
      former &&
      time - former.time < DOUBLE_TAP_MS &&
      Math.hypot(x - former.x, y - former.y) < DOUBLE_TAP_DISTANCE;
    tapRef.current = isDouble ? null : { x, y, time };
    if (isDouble) toggleZoom({ x, y });
  };
  const toggleZoom = (at: Point) => {
    const isEnlarged = zoomRef.current.scale > 1;
    settleZoom(isEnlarged ? NO_ZOOM : zoomAt(NO_ZOOM, at, at, DOUBLE_TAP_ZOOM));
  };

  return {
    index,
    turned,
    dropped,
    zoom: { scale, x, y },
    turnTo,
    /** Gets all fingers on the screen whenever one of them touches, moves or leaves it. */
    onTouch(fingers: readonly Point[]) {
      const touch = touchRef.current;
      const grip = getGrip(fingers);
      if (touch && fingers.length === touch.fingers) {
        touch.latest = grip;
        return move(touch, grip);
      }
      if (fingers.length > 0) {
        // A further finger doesn't change a swipe that has started.
        const isMoving = touch?.purpose === 'turn' || touch?.purpose === 'drop';
        if (isMoving) return;
        touchRef.current = {
          purpose: fingers.length > 1 || touch?.purpose === 'zoom' ? 'zoom' : 'open',
          fingers: fingers.length,
          from: grip,
          latest: grip,
          time: Date.now(),
          zoom: zoomRef.current,
        };
      } else if (touch) {
        touchRef.current = null;
        release(touch);
      }
    },
    /** For the mouse wheel and the keyboard. */
    onZoom: (factor: number, at: Point = NO_ZOOM) =>
      settleZoom(zoomAt(zoomRef.current, at, at, factor)),
  };
};

const findPurpose = ({ zoom }: Touch, { x, y }: Point): Purpose => {
  if (Math.hypot(x, y) < MIN_DRAG_DISTANCE) return 'open';
  if (zoom.scale > 1) return 'zoom';
  return Math.abs(x) > Math.abs(y) ? 'turn' : 'drop';
};
