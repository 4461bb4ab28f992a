import { px2dp } from '@korvane/ui-kit';

/** All rows are equally high, so that a list knows where each is before it has drawn them. */
export const ROW_HEIGHT = px2dp(72);
