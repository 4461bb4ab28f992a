import { isEqual } from 'es-toolkit/predicate';
import { useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getPointIndexByX } from '../model/get-point-index-by-x';
import type { Series } from '../model/point';
import type { Scale } from '../model/scale';
import type { Touch } from './gesture';
import { useLookup } from './use-lookup';

/** The range between two fingers, and the points at its ends. */
export const useSelection = (data: Series, scaleX: Scale, latestX: number) => {
  const [points, setPoints] = useState<{ start: number; end: number } | null>(null);
  const lookUp = useLookup();
  const range = useSharedValue({ start: 0, end: 0 });
  const isActive = useSharedValue(false);

  const find = (startX: number, endX: number) =>
    lookUp(() => {
      const start = getPointIndexByX(data, scaleX, startX);
      const end = getPointIndexByX(data, scaleX, endX);
      setPoints((known) => (isEqual(known, { start, end }) ? known : { start, end }));
    });
  const leave = () => {
    lookUp.cancel();
    setPoints(null);
  };

  return {
    points,
    range,
    follow(fingers: Touch[]) {
      'worklet';
      const places = fingers.map(({ x }) => Math.min(x, latestX));
      const start = Math.min(...places);
      const end = Math.max(...places);
      isActive.set(true);
      range.set({ start, end });
      scheduleOnRN(find, start, end);
    },
    stop() {
      'worklet';
      if (!isActive.get()) return;
      isActive.set(false);
      scheduleOnRN(leave);
    },
  };
};
