import { px2dp, useRowHeight } from '@korvane/ui-kit';

/** Shared with the skeletons, so that the layout doesn't change when the page is loaded. */
export const CHART_HEIGHT = 250;
export const ACTIONS_HEIGHT = 48;
export const usePriceHeight = () => useRowHeight(px2dp(40));
