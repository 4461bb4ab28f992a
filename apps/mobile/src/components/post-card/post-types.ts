import type { ActivityFragment, BaseActivityFragment } from '@korvane/activities';
import type { KeptCollapse } from '../rich-text/CollapsibleText';

/** A post with its comments and reactions, as lists and its own page load it. */
export type PostRecord = ActivityFragment;

/** The post alone. For a shared post, no more fields are loaded. */
export type PostBodyRecord = BaseActivityFragment & Pick<ActivityFragment, 'translated'>;

/** How a post is shown. Applies to the post that it shares as well. */
export interface PostLook extends Partial<Pick<KeptCollapse, 'onCollapseChange'>> {
  /**
   * Whether this is the post's own page, which shows the full text, and the author in its header.
   */
  isDetails?: boolean;
  /** Hides the bookmark icon, for lists of bookmarks. */
  hideBookmark?: boolean;
  /** Collapses expanded texts while it is true. */
  isReCollapseNeed?: boolean;
  /** The searched text, if the post is a search result. */
  search?: string;
  /** The hashtag on whose page the post is shown. */
  hashtag?: string;
  /** Called before the post opens. */
  onPress?: () => void;
}
