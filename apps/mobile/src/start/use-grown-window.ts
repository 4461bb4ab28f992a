import { IS_WEB } from '@korvane/platform';
import { getScale, px2dp } from '@korvane/ui-kit';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { loadAnew } from '../navigation/browser';
import { isAnythingAtStake } from '../navigation/new-release';

/** On the smallest phones texts are larger than that; smaller ones are hard to read. */
const LEAST_SCALE = 0.8;
/** Whoever drags a window, or zooms step by step, has come to an end by then. */
const REST_MS = 500;

/**
 * All sizes are worked out at the start, and tiny in a page that is zoomed far in. Once there is room
 * for those of the design, the page begins anew, if nobody loses anything by it.
 */
export const useGrownWindow = () => {
  const hasRoom = getScale(useWindowDimensions()) >= 1;
  const hasGrown = IS_WEB && hasRoom && px2dp(1) < LEAST_SCALE;
  useEffect(() => {
    if (!hasGrown) return;
    const timer = setTimeout(() => {
      if (!isAnythingAtStake()) loadAnew();
    }, REST_MS);
    return () => clearTimeout(timer);
  }, [hasGrown]);
};
