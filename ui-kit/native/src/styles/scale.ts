import { IS_WEB } from '@korvane/platform';
import { Dimensions } from 'react-native';

/** The screen for which everything is drawn. */
export const SCREEN_DESIGN_DIMENSIONS = { width: 375, height: 812 };

const design = SCREEN_DESIGN_DIMENSIONS;
const window = Dimensions.get('window');
// A browser's window can be any part of its display; a device fills its own.
const screen = IS_WEB ? window : Dimensions.get('screen');

/** From a length on the design screen to one on this device; one factor for the whole run. */
export const px2dp = (size: number) => (size * window.height) / design.height;

/** For shapes whose heights follow the screen's height, and whose widths follow its width. */
export const px2dpH = (size: number) => size * (screen.height / design.height);
export const px2dpW = (size: number) => size * (screen.width / design.width);
