/*
 * Stacks a post from top to bottom: a label for the sharer if it is a repost, its own body, the
 * post it shares, and the footer. The display options collected in `look` go to both bodies, while
 * the footer takes only `isDetails` from them. `RepostedActivity` is rendered for ordinary posts
 * too and decides itself whether there is something to show.
 */
import { isRepost } from '@korvane/activities';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import type { CollapseState } from '../rich-text/CollapsibleText';
import { Activity } from './Activity';
import { PostFooter } from './PostFooter';
import type { PostLook, PostRecord } from './post-types';
import { RepostedActivity } from './RepostedActivity';
import { RepostLabel } from './RepostLabel';

type Props = PostLook & {
  activity: PostRecord;
  style?: StyleProp<ViewStyle>;
  /**
   * The two bodies collapse independently, so each has its own state.
   */
  activityCollapseState?: CollapseState;
  repostedCollapseState?: CollapseState;
};

/** A post with its reactions and buttons. */
export const Post = ({
  activity,
  style,
  activityCollapseState,
  repostedCollapseState,
  ...look
}: Props) => (
  <View style={style} testID={TEST_IDS.POST.ITEM}>
    {isRepost(activity) && <RepostLabel profile={activity.profile} />}
    <Activity {...look} activity={activity} collapseState={activityCollapseState} />
    <RepostedActivity
      {...look}
      activity={activity.reposted}
      collapseState={repostedCollapseState}
      parentCode={activity.code}
      type={activity.activity_type}
    />
    <PostFooter activity={activity} isDetails={Boolean(look.isDetails)} />
  </View>
);
