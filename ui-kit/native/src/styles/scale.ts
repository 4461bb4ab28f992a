import { IS_WEB } from '@korvane/platform';
import { Dimensions } from 'react-native';
import { SCREEN_DESIGN_DIMENSIONS as design, getScale } from './get-scale';

const window = Dimensions.get('window');
// A browser's window can be any part of its display; a device fills its own.
const screen = IS_WEB ? window : Dimensions.get('screen');

const factor = getScale(window);

/** From a length on the design screen to one on this device; one factor for the whole run. */
export const px2dp = (size: number) => size * factor;

/** For shapes whose heights follow the screen's height, and whose widths follow its width. */
export const px2dpH = (size: number) => size * Math.max(screen.height / design.height, factor);
export const px2dpW = (size: number) => size * (screen.width / design.width);
