import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getPointIndexByX } from '../model/get-point-index-by-x';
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
  const [index, setIndex] = useState<number | null>(null);
  const reported = useRef<number>(null);
  const lookUp = useLookup();
  const x = useSharedValue(0);
  const start = useSharedValue({ x: 0, y: 0 });
  const isActive = useSharedValue(false);

  const report = (next: number | null) => {
    if (next === reported.current) return;
    reported.current = next;
    setIndex(next);
    onPointHover(next === null ? null : (data[next] ?? null));
  };
  const find = (place: number) =>
    lookUp(() => report(getPointIndexByX(data, scaleX, place, (width / data.length) * TOLERANCE)));
  const leave = () => {
    lookUp.cancel();
    report(null);
  };

  // Reports the end of the hover also when the chart unmounts.
  const leaveWithChart = useEffectEvent(leave);
  useEffect(() => () => leaveWithChart(), []);

  const follow = (place: number) => {
    'worklet';
    isActive.set(true);
    x.set(Math.min(place, latestX));
    scheduleOnRN(find, Math.min(place, latestX));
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
      const point = data[next];
      if (!point) return;
      isActive.set(true);
      x.set(scaleX(toTime(point.timestamp)));
      report(next);
    },
  };
};
