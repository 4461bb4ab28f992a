import { IS_WEB } from '@korvane/platform';
import { Dimensions } from 'react-native';

/** The screen for which everything is drawn. */
export const SCREEN_DESIGN_DIMENSIONS = { width: 375, height: 812 };

/** From this width on everything has its full size, however short the screen is. */
const FULL_SIZE_WIDTH = 360;

const design = SCREEN_DESIGN_DIMENSIONS;
const window = Dimensions.get('window');
// A browser's window can be any part of its display; a device fills its own.
const screen = IS_WEB ? window : Dimensions.get('screen');

const factor = getScale(window);

/** From a length on the design screen to one on this device; one factor for the whole run. */
export const px2dp = (size: number) => size * factor;

/** For shapes whose heights follow the screen's height, and whose widths follow its width. */
export const px2dpH = (size: number) => size * Math.max(screen.height / design.height, factor);
export const px2dpW = (size: number) => size * (screen.width / design.width);

/**
 * Larger screens enlarge everything as long as it fits. Shorter ones scroll: what they show is as
 * large as designed, and smaller only where it would be too wide.
 */
export function getScale({ width, height }: { width: number; height: number }): number {
  const fitting = Math.min(width / design.width, height / design.height);
  return Math.max(fitting, Math.min(width / FULL_SIZE_WIDTH, 1));
}
