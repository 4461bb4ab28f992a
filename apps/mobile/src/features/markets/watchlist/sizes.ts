import { px2dp } from '@korvane/ui-kit';

/** All rows have the same height, so that the list can scroll to rows that aren't rendered. */
export const WATCHLIST_ROW_HEIGHT = px2dp(72);
