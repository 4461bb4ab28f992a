import { px2dp } from '@korvane/ui-kit';
import { runListLinearLayoutAnimation } from '../../navigation/layout-animations';
import { SCREEN_PADDING } from '../../ui-kit/page-layout';

/** How many lines of a text are shown before it is cut. */
export const CLIPPING_LIMITS = {
  POST_WITHOUT_MEDIA: 3,
  POST_WITH_MEDIA: 3,
  COMMENT: 3,
  DETAIL_PAGE_COMMENT: 19,
} as const;

type Media = readonly unknown[] | null;

export const getDeltaNumberOfLines = ({ media }: { media?: Media }): number =>
  media?.length ? CLIPPING_LIMITS.POST_WITH_MEDIA : CLIPPING_LIMITS.POST_WITHOUT_MEDIA;

/** What the text of a post doesn't get of the screen's width. */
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

/** By which a list keeps the state of a post that is shown inside of another. */
export const createFullCode = (parentCode: string, code: string): string => `${parentCode}-${code}`;

/** Taller texts would fly across the screen. */
const MOST_ANIMATED_LINES = 20;
const ANIMATION_DURATION = 125;

export const runInlineCollapseLinearAnimation = (lineCount = 0): void => {
  if (lineCount > 0 && lineCount <= MOST_ANIMATED_LINES)
    runListLinearLayoutAnimation({ duration: ANIMATION_DURATION });
};
