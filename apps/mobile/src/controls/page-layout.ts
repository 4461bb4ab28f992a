import { px2dp } from '@korvane/ui-kit';

export const PAGE_PADDING = px2dp(16);
/** The left and right padding of a page together. */
export const SCREEN_PADDING = PAGE_PADDING * 2;

export const SHADOWS = {
  HIGH: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 7 },
    shadowOpacity: 0.25,
    shadowRadius: 15,
    elevation: 5,
  },
  LOW: {
    shadowColor: '#000',
    shadowOffset: { width: 4, height: 5 },
    shadowOpacity: 0.2,
    shadowRadius: 10,
    elevation: 15,
  },
};

/**
 * For the first and last rows of lists, which would cut off an outline around them: the outline of
 * a focused row is drawn inside of the row, beside its contents.
 */
export const ROW_OUTLINE = { marginHorizontal: -6, paddingHorizontal: 6, outlineOffset: -2 };
