import { IS_IOS } from '@korvane/platform';
import { throttle } from 'es-toolkit/function';
import { useEffect, useState } from 'react';
import { getPointIndexByX } from '../model/get-point-index-by-x';
import type { Series } from '../model/point';
import type { Scale } from '../model/scale';

const LOOKUP_INTERVAL_MS = IS_IOS ? 50 : 150;

/**
 * Finds the points below fingers, at most once per interval. Other data have another scale, and
 * other points below fingers that rest.
 */
export const useLookup = (
  data: Series,
  scaleX: Scale,
  onFind: (indexes: readonly number[]) => void = () => {},
  offset = 0,
) => {
  const find = (places: readonly number[]) => ({
    scaleX,
    places,
    indexes: places.map((x) => getPointIndexByX(data, scaleX, x, offset)),
  });
  type Found = ReturnType<typeof find>;
  const [found, setFound] = useState<Found | null>(null);
  const show = (next: Found) => {
    setFound(next);
    onFind(next.indexes);
  };
  if (found && found.scaleX !== scaleX) setFound(find(found.places));

  const [throttled] = useState(() => throttle((run: () => void) => run(), LOOKUP_INTERVAL_MS));
  useEffect(() => throttled.cancel, [throttled]);
  return {
    indexes: found?.indexes,
    lookUp: (...places: number[]) => throttled(() => show(find(places))),
    /** Selects a point without a finger. */
    select: (index: number, x: number) => show({ scaleX, places: [x], indexes: [index] }),
    leave() {
      throttled.cancel();
      setFound(null);
      onFind([]);
    },
  };
};
