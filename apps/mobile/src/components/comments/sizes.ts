import { px2dp } from '@korvane/ui-kit';
import { SCREEN_PADDING } from '../../controls/page-layout';

// Sizes on the design screen, shared by all components for comments.
export const ROOT_AVATAR_SIZE = 40;
export const NESTED_AVATAR_SIZE = 32;
export const AVATAR_MARGIN_RIGHT = 16;
export const NESTED_AVATAR_MARGIN_RIGHT = 8;
/** The left margin of answers. */
export const NESTED_MARGIN = 56;
export const COMMENT_CONTAINER_PADDING = 8;
export const THREAD_INDICATOR_SIZE = 3;
export const THREAD_INDICATOR_HEIGHT = 35;

const ROOT_COLUMN = ROOT_AVATAR_SIZE + AVATAR_MARGIN_RIGHT;
const NESTED_COLUMN = NESTED_AVATAR_SIZE + NESTED_MARGIN + NESTED_AVATAR_MARGIN_RIGHT;
/** The frame around a pinned post. */
const PINNED_FRAME = 8;

interface Place {
  isNested?: boolean;
  isActivityPinned?: boolean;
}

/** The part of the screen's width that isn't available for a comment's text. */
export const getCommentContainerOffset = ({ isNested, isActivityPinned }: Place): number =>
  SCREEN_PADDING +
  px2dp(
    2 * COMMENT_CONTAINER_PADDING +
      (isActivityPinned ? PINNED_FRAME : 0) +
      (isNested ? NESTED_COLUMN : ROOT_COLUMN),
  );
