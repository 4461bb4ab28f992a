/*
 * Builds the styles of a progress bar's track and fill from the palette. The track is 6 high and
 * clips the fill, which takes its full height and gets its width from the component that animates
 * it.
 */
import { CoreColor } from '../../colors/core-color';
import { createDynamicStyles } from '../../styles/dynamic-styles';

export const PROGRESS_BAR_COLORS = ['green', 'default', 'red', 'blue'] as const;
export type ProgressBarColor = (typeof PROGRESS_BAR_COLORS)[number];

/**
 * `transparent` only hides the track if it comes after `container` in a list of styles.
 */
export const useProgressBarStyles = createDynamicStyles(({ palette }) => ({
  container: {
    flexDirection: 'row',
    width: '100%',
    height: 6,
    overflow: 'hidden',
    backgroundColor: palette.progressBar,
  },
  round: { borderRadius: 100 },
  transparent: { backgroundColor: CoreColor.TRANSPARENT },
  fill: { height: '100%' },
}));

/**
 * The keys have to match `PROGRESS_BAR_COLORS`, because the hook below looks up a style by the
 * colour's name.
 */
const useFilledStyles = createDynamicStyles(({ palette }) => ({
  default: { backgroundColor: palette.progressBackgroundDefault },
  green: { backgroundColor: palette.progressBackgroundGreen },
  red: { backgroundColor: palette.progressBackgroundRed },
  blue: { backgroundColor: palette.progressBackgroundBlue },
}));

export const useProgressBarFilledStyles = (color: ProgressBarColor) => useFilledStyles()[color];
