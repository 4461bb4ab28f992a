/*
 * Keeps the range between two fingers in shared values, so that it moves on the UI thread, while
 * `follow` passes the same places to the React Native thread for the throttled lookup of points.
 * Once `stop` has cleared the lookup, `points` is false.
 */
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { Series } from '../model/point';
import type { Scale } from '../model/scale';
import type { Touch } from './gesture';
import { useLookup } from './use-lookup';

/** The range between two fingers, and the points at its ends. */
export const useSelection = (data: Series, scaleX: Scale, latestX: number) => {
  const { indexes, lookUp, leave } = useLookup(data, scaleX);
  const places = useSharedValue({ start: 0, end: 0 });
  const range = useDerivedValue(() => ({
    start: Math.min(places.get().start, latestX),
    end: Math.min(places.get().end, latestX),
  }));
  const isActive = useSharedValue(false);

  const [start, end] = indexes ?? [];
  return {
    points: start !== undefined && end !== undefined && { start, end },
    range,
    follow(fingers: Touch[]) {
      'worklet';
      // Fingers may come in either order; `start` is always the left one.
      const start = Math.min(...fingers.map(({ x }) => x));
      const end = Math.max(...fingers.map(({ x }) => x));
      isActive.set(true);
      places.set({ start, end });
      scheduleOnRN(lookUp, start, end);
    },
    stop() {
      'worklet';
      // Without a selection there is nothing to clear, and no state is set.
      if (!isActive.get()) return;
      isActive.set(false);
      scheduleOnRN(leave);
    },
  };
};
