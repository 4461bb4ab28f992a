import type { ActivityFragment, BaseActivityFragment } from '@korvane/activities';
import type { KeptCollapse } from '../rich-text/CollapsibleText';

/** A post with all that stands around it, as lists and its own page read it. */
export type PostRecord = ActivityFragment;

/** What a post says itself; of a post that another one shares, nothing more is known. */
export type PostBodyRecord = BaseActivityFragment & Pick<ActivityFragment, 'translated'>;

/** Where and how a post is shown; it holds for the post that it shares as well. */
export interface PostLook extends Partial<Pick<KeptCollapse, 'onCollapseChange'>> {
  /** On its own page a post is shown whole, and its author stands in the page's header. */
  isDetails?: boolean;
  /** On a page of bookmarks none is marked as one. */
  hideBookmark?: boolean;
  /** While it is set, texts that were opened close. */
  isReCollapseNeed?: boolean;
  /** What was searched for, where the post is a result. */
  search?: string;
  /** Of the page that the post is shown on. */
  hashtag?: string;
  /** Runs before the post opens. */
  onPress?: () => void;
}
