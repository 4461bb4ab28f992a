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
