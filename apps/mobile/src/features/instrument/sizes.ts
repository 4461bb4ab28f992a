import { px2dp, useRowHeight } from '@korvane/ui-kit';

/** What is there later stands where its skeleton stood. */
export const CHART_HEIGHT = 250;
export const ACTIONS_HEIGHT = 48;
export const usePriceHeight = () => useRowHeight(px2dp(40));
