import { px2dp } from '@korvane/ui-kit';
import { SCREEN_PADDING } from '../../controls/page-layout';
import { runListLinearLayoutAnimation } from '../../navigation/layout-animations';

/** The number of lines that are shown before a text is cut. */
export const CLIPPING_LIMITS = {
  POST_WITHOUT_MEDIA: 3,
  POST_WITH_MEDIA: 3,
  COMMENT: 3,
  DETAIL_PAGE_COMMENT: 19,
} as const;

type Media = readonly unknown[] | null;

export const getDeltaNumberOfLines = ({ media }: { media?: Media }): number =>
  media?.length ? CLIPPING_LIMITS.POST_WITH_MEDIA : CLIPPING_LIMITS.POST_WITHOUT_MEDIA;

/** The part of the screen's width that isn't available for a post's text. */
export const getActivityDescriptionContentPadding = ({
  pinned,
  search,
}: {
  pinned?: boolean | null;
  search?: string;
}): number => {
  if (pinned) return SCREEN_PADDING + px2dp(8);
  return search ? SCREEN_PADDING * 2 : SCREEN_PADDING;
};

/** The key for the state of a post that is shown inside of another. */
export const createFullCode = (parentCode: string, code: string): string => `${parentCode}-${code}`;

/** Longer texts aren't animated, because they would move too fast. */
const MAX_ANIMATED_LINES = 20;
const ANIMATION_MS = 125;

export const runInlineCollapseLinearAnimation = (lineCount = 0): void => {
  if (lineCount > 0 && lineCount <= MAX_ANIMATED_LINES)
    runListLinearLayoutAnimation({ duration: ANIMATION_MS });
};
