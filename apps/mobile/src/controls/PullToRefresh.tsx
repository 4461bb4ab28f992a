import { createDynamicStyles, Spinner, toElement, useTheme } from '@korvane/ui-kit';
import {
  type ComponentRef,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { type RefreshControlProps, View } from 'react-native';

type Props = RefreshControlProps & { children?: ReactNode };

/** How far the spinner must be pulled down to refresh, in pixels. */
const DISTANCE = 72;
/** The spinner moves by this share of the finger's movement. */
const RESISTANCE = 0.5;

/**
 * A wheel that sends no event for this long has stopped. Trackpads go on sending events after the
 * fingers have left.
 */
const WHEEL_REST_MS = 300;
/** Pixels for each line, as some browsers report the movement of a wheel in lines. */
const LINE_HEIGHT = 40;

/**
 * The `RefreshControl` of browsers: a pull at the top of a list loads newer items, and so does a
 * wheel that is turned further up there.
 */
export const PullToRefresh = ({ refreshing, onRefresh, children }: Props) => {
  const styles = useStyles();
  const { palette } = useTheme();
  const ref = useRef<ComponentRef<typeof View>>(null);
  const [pull, setPull] = useState(0);
  const top = refreshing ? DISTANCE : pull;

  const release = useEffectEvent((distance: number) => {
    setPull(0);
    if (distance >= DISTANCE && !refreshing) onRefresh?.();
  });

  useEffect(() => {
    const frame = toElement(ref.current);
    if (!frame) return;
    const stops = [listenToPulls, listenToWheel].map((listen) => listen(frame, setPull, release));
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  return (
    <View ref={ref} style={styles.frame}>
      <View pointerEvents="none" style={styles.edge}>
        {top > 0 && (
          <View style={[styles.sign, { top: top - DISTANCE / 2, opacity: top / DISTANCE }]}>
            <Spinner color={palette.progressBackgroundDefault} size="small" />
          </View>
        )}
      </View>
      {children}
    </View>
  );
};

type Listen = (
  frame: HTMLElement,
  onPull: (distance: number) => void,
  onRelease: (distance: number) => void,
) => () => void;

const listenToPulls: Listen = (frame, onPull, onRelease) => {
  let start: Touch | undefined;
  let distance = 0;

  const begin = ({ touches }: TouchEvent) => {
    start = touches.length === 1 ? touches[0] : undefined;
    distance = 0;
  };
  const move = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (!start || !touch) return;
    const movement = touch.clientY - start.clientY;
    const isPull = movement > Math.abs(touch.clientX - start.clientX) && canPull(frame);
    // A gesture that starts in another direction is ignored until it ends.
    if (distance === 0 && !isPull) start = undefined;
    if (!start) return;
    // Keeps the browser from reloading the page.
    if (event.cancelable) event.preventDefault();
    distance = Math.min(Math.max(movement * RESISTANCE, 1), DISTANCE);
    onPull(distance);
  };
  const end = () => {
    if (distance > 0) onRelease(distance);
    start = undefined;
    distance = 0;
  };

  const listeners = new AbortController();
  const { signal } = listeners;
  frame.addEventListener('touchstart', begin, { signal, passive: true });
  frame.addEventListener('touchmove', move, { signal, passive: false });
  frame.addEventListener('touchend', end, { signal });
  frame.addEventListener('touchcancel', end, { signal });
  return () => listeners.abort();
};

/**
 * Only counts movements that begin at the top. Otherwise, scrolling fast to the top would refresh
 * the list.
 */
const listenToWheel: Listen = (frame, onPull, onRelease) => {
  let rest: ReturnType<typeof setTimeout> | undefined;
  let isPull = false;
  let distance = 0;

  const end = () => {
    rest = undefined;
    if (isPull) onRelease(distance);
  };
  const turn = ({ ctrlKey, deltaMode, deltaX, deltaY }: WheelEvent) => {
    if (rest === undefined) {
      isPull = !ctrlKey && -deltaY > Math.abs(deltaX) && canPull(frame);
      distance = 0;
    }
    clearTimeout(rest);
    rest = setTimeout(end, WHEEL_REST_MS);
    if (!isPull) return;
    const movement = -deltaY * (deltaMode === WheelEvent.DOM_DELTA_LINE ? LINE_HEIGHT : 1);
    distance = Math.min(Math.max(distance + movement * RESISTANCE, 0), DISTANCE);
    onPull(distance);
  };

  frame.addEventListener('wheel', turn, { passive: true });
  return () => {
    clearTimeout(rest);
    frame.removeEventListener('wheel', turn);
  };
};

/** False for a list with disabled scrolling, such as while a finger moves along a chart. */
const canPull = ({ lastElementChild: list }: HTMLElement) =>
  list !== null && list.scrollTop <= 0 && getComputedStyle(list).overflowY !== 'hidden';

const useStyles = createDynamicStyles(({ palette }) => ({
  // Lays out the list as if this frame weren't there.
  frame: { display: 'contents' },
  edge: { height: 0, alignItems: 'center', zIndex: 1 },
  sign: {
    position: 'absolute',
    padding: 6,
    borderRadius: 100,
    backgroundColor: palette.progressBar,
  },
}));
