import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type ChartPoint, type Series, toTime } from '../model/point';
import type { Scale } from '../model/scale';
import type { Decision, Touch } from './gesture';
import { useLookup } from './use-lookup';

/** A point stays selected until the marker is past it by this share of the distance to the next. */
const TOLERANCE = 0.05;

/** The marker under a finger. It moves at once; the point below it is looked up at intervals. */
export const useHover = (
  data: Series,
  scaleX: Scale,
  latestX: number,
  onPointHover: (point: ChartPoint | null) => void,
  width = 0,
) => {
  const reported = useRef<ChartPoint | true | null>(null);
  const report = ([index = -1]: readonly number[] = []) => {
    const point = data[index] ?? null;
    // The live point is the same one after a change of its price.
    const subject = point?.live ?? point;
    if (subject === reported.current) return;
    reported.current = subject;
    onPointHover(point);
  };
  const offset = (width / data.length) * TOLERANCE;
  const { indexes, lookUp, select, leave } = useLookup(data, scaleX, report, offset);

  // Other data have another point below a finger that rests. A lookup that had to wait may still
  // have reported one of the old data.
  const reportAgain = useEffectEvent(() => report(indexes));
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when one of them changes.
  useLayoutEffect(() => reportAgain(), [data, indexes]);
  // Reports the end of the hover also when the chart unmounts.
  const leaveWithChart = useEffectEvent(leave);
  useEffect(() => () => leaveWithChart(), []);

  const finger = useSharedValue(0);
  const x = useDerivedValue(() => Math.min(finger.get(), latestX));
  const start = useSharedValue({ x: 0, y: 0 });
  const isActive = useSharedValue(false);

  const index = indexes?.[0] ?? null;
  const follow = (place: number) => {
    'worklet';
    isActive.set(true);
    finger.set(place);
    scheduleOnRN(lookUp, place);
  };

  return {
    index,
    x,
    follow,
    prepare(touch: Touch) {
      'worklet';
      start.set(touch);
    },
    /** A movement that begins vertically scrolls the page. */
    move(touch: Touch): Decision {
      'worklet';
      if (isActive.get()) {
        follow(touch.x);
        return undefined;
      }
      const { x: startX, y: startY } = start.get();
      if (Math.abs(touch.x - startX) < Math.abs(touch.y - startY)) return 'fail';
      follow(touch.x);
      return 'activate';
    },
    stop() {
      'worklet';
      if (!isActive.get()) return;
      isActive.set(false);
      scheduleOnRN(leave);
    },
    step(count: number) {
      const next = Math.min(Math.max((index ?? data.length) + count, 0), data.length - 1);
      const place = data[next] && scaleX(toTime(data[next].timestamp));
      if (place === undefined) return;
      isActive.set(true);
      finger.set(place);
      select(next, place);
    },
  };
};
