import { Dimensions, Platform } from 'react-native';

/** The screen for which everything is drawn. */
export const SCREEN_DESIGN_DIMENSIONS = { width: 375, height: 812 };

// A browser's window can be any part of its display; a device fills its own.
const screen = Dimensions.get(Platform.OS === 'web' ? 'window' : 'screen');

const heightFactor = screen.height / SCREEN_DESIGN_DIMENSIONS.height;

/** From a length on the design screen to one on this device; one factor for the whole run. */
export const px2dp = (size: number) => size * heightFactor;
