import { IS_WEB } from '@korvane/platform';
import { getScale, px2dp } from '@korvane/ui-kit';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { reloadPage } from '../navigation/browser';
import { hasUnsavedInput } from '../navigation/new-release';

/** Texts with a smaller scale are hard to read. Even the smallest phones have a larger one. */
const MIN_SCALE = 0.8;
/** Waits for the end of resizing or zooming. */
const RESIZE_DELAY_MS = 500;

/**
 * The scale of all sizes is calculated once, at the start. In a small window, or a page that is
 * zoomed in, it is tiny. When the window grows, the page reloads, unless the user would lose input.
 */
export const useGrownWindow = () => {
  const hasRoom = getScale(useWindowDimensions()) >= 1;
  const hasGrown = IS_WEB && hasRoom && px2dp(1) < MIN_SCALE;
  useEffect(() => {
    if (!hasGrown) return;
    const timer = setTimeout(() => {
      if (!hasUnsavedInput()) reloadPage();
    }, RESIZE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasGrown]);
};
