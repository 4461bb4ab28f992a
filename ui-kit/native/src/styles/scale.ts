import { IS_WEB } from '@korvane/platform';
import { Dimensions } from 'react-native';
import { SCREEN_DESIGN_DIMENSIONS as design, getScale } from './get-scale';

const window = Dimensions.get('window');
// A browser's window can be smaller than the screen. On phones, the application fills the screen.
const screen = IS_WEB ? window : Dimensions.get('screen');

const factor = getScale(window);

/**
 * Converts a length on the design screen, which has 375 × 812 points, to one on this device. The
 * factor never changes while the application runs.
 */
export const px2dp = (size: number) => size * factor;

/** For shapes whose height depends on the screen's height, and whose width on its width. */
export const px2dpH = (size: number) => size * Math.max(screen.height / design.height, factor);
export const px2dpW = (size: number) => size * (screen.width / design.width);
