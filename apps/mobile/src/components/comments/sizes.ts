import { px2dp } from '@korvane/ui-kit';
import { SCREEN_PADDING } from '../../ui-kit/page-layout';

// Lengths on the design screen, shared by everything that draws comments.
export const ROOT_AVATAR_SIZE = 40;
export const NESTED_AVATAR_SIZE = 32;
export const AVATAR_MARGIN_RIGHT = 16;
export const NESTED_AVATAR_MARGIN_RIGHT = 8;
/** Where a reply begins, and what belongs to replies. */
export const NESTED_MARGIN = 56;
export const COMMENT_CONTAINER_PADDING = 8;
export const THREAD_INDICATOR_SIZE = 3;
export const THREAD_INDICATOR_HEIGHT = 35;

const ROOT_COLUMN = ROOT_AVATAR_SIZE + AVATAR_MARGIN_RIGHT;
const NESTED_COLUMN = NESTED_AVATAR_SIZE + NESTED_MARGIN + NESTED_AVATAR_MARGIN_RIGHT;
/** A pinned post stands in a frame. */
const PINNED_FRAME = 8;

interface Place {
  isNested?: boolean;
  isActivityPinned?: boolean;
}

/** What the text of a comment doesn't get of the screen's width. */
export const getCommentContainerOffset = ({ isNested, isActivityPinned }: Place): number =>
  SCREEN_PADDING +
  px2dp(
    2 * COMMENT_CONTAINER_PADDING +
      (isActivityPinned ? PINNED_FRAME : 0) +
      (isNested ? NESTED_COLUMN : ROOT_COLUMN),
  );
