import { createDynamicStyles, Spinner, useTheme } from '@korvane/ui-kit';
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

/** How far a finger has to pull, and how far the sign follows it. */
const DISTANCE = 72;
const RESISTANCE = 0.5;

/** The wheel has come to rest after so long. A trackpad goes on by itself for a while. */
const WHEEL_REST_MS = 300;
/** Some browsers count the lines that a wheel moves. */
const LINE = 40;

/**
 * What devices have of their own: a pull at the top of a list asks for newer items. A wheel that
 * turns on from there does the same.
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
    const frame = ref.current as unknown as HTMLElement;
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
    const way = touch.clientY - start.clientY;
    const isPull = way > Math.abs(touch.clientX - start.clientX) && isWaitingAtTop(frame);
    // What begins as another movement is none of ours, to its end.
    if (distance === 0 && !isPull) start = undefined;
    if (!start) return;
    // Or the browser would reload the page.
    if (event.cancelable) event.preventDefault();
    distance = Math.min(Math.max(way * RESISTANCE, 1), DISTANCE);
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

/** Only what begins at the top counts, or whoever hurries there would ask each time. */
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
      isPull = !ctrlKey && -deltaY > Math.abs(deltaX) && isWaitingAtTop(frame);
      distance = 0;
    }
    clearTimeout(rest);
    rest = setTimeout(end, WHEEL_REST_MS);
    if (!isPull) return;
    const way = -deltaY * (deltaMode === WheelEvent.DOM_DELTA_LINE ? LINE : 1);
    distance = Math.min(Math.max(distance + way * RESISTANCE, 0), DISTANCE);
    onPull(distance);
  };

  frame.addEventListener('wheel', turn, { passive: true });
  return () => {
    clearTimeout(rest);
    frame.removeEventListener('wheel', turn);
  };
};

/** A list that is told not to scroll, as while a finger follows a chart, doesn't take a pull either. */
const isWaitingAtTop = ({ lastElementChild: list }: HTMLElement) =>
  list !== null && list.scrollTop <= 0 && getComputedStyle(list).overflowY !== 'hidden';

const useStyles = createDynamicStyles(({ palette }) => ({
  // The list keeps its place among its neighbours.
  frame: { display: 'contents' },
  edge: { height: 0, alignItems: 'center', zIndex: 1 },
  sign: {
    position: 'absolute',
    padding: 6,
    borderRadius: 100,
    backgroundColor: palette.progressBar,
  },
}));
