import { applyAlpha, CoreColor } from '@korvane/ui-kit/constants';

/** The yearly review looks the same in both themes. */
const REWIND_GRADIENTS = {
  rewindBannerBackgroundGradient: {
    locations: [0.2367, 0.4815, 0.5635, 1],
    colors: [
      CoreColor.MIDNIGHT_BLACK,
      CoreColor.DEEP_SEA_BLUE,
      CoreColor.TWILIGHT_NAVY,
      CoreColor.DENIM_BLUE,
    ],
  },
  rewindBannerForegroundGradient: {
    locations: [0.45, 0.75],
    colors: [applyAlpha(CoreColor.CHINESE_BLUE, 0), CoreColor.SPACE_CADET],
  },
  rewindBottomSheetGradient: {
    locations: [0.2392, 0.8213],
    colors: [CoreColor.MIDNIGHT_BLUE, CoreColor.PURPLE_NAVY],
  },
} as const;

const fadeOut = (color: string) =>
  ({ locations: [0.17, 0.84], colors: [color, applyAlpha(color, 0)] }) as const;

export const LIGHT_GRADIENTS = {
  ...REWIND_GRADIENTS,
  transactionEstimationGradient: fadeOut(CoreColor.GRAY_100),
};

export const DARK_GRADIENTS: typeof LIGHT_GRADIENTS = {
  ...REWIND_GRADIENTS,
  transactionEstimationGradient: fadeOut(CoreColor.BLACK),
};
