import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PAGE_PADDING } from '../../controls/page-layout';
import { ErrorBoundary } from '../../navigation/ErrorBoundary';
import { FeedComment } from '../comments/FeedComment';
import { EmptyComponent } from '../EmptyComponent';
import type { CollapseState } from '../rich-text/CollapsibleText';
import { PostWrapper } from './PostWrapper';
import type { PostLook, PostRecord } from './post-types';

/** Which texts of an entry are expanded, for lists that keep this while it isn't rendered. */
interface ListCollapseState {
  activity?: CollapseState;
  reposted?: CollapseState;
  comments?: Record<number, CollapseState>;
}

type Props = PostLook & {
  item: PostRecord;
  style?: StyleProp<ViewStyle>;
  listCollapseState?: ListCollapseState;
};

/**
 * An entry in a list of posts: the post with its latest comment. If one can't be rendered, the
 * others are still shown.
 */
export const PostContainer = ({ item, listCollapseState, ...look }: Props) => {
  const { code, isAuthor, last_comments, pinned } = item;
  const { isReCollapseNeed = false, onCollapseChange } = look;
  const comment = last_comments?.find(({ deleted }) => !deleted);
  return (
    <ErrorBoundary ErrorFallback={EmptyComponent} extraParams={{ activity_code: code }}>
      <View style={INSET}>
        <PostWrapper
          {...look}
          activityCollapseState={listCollapseState?.activity}
          item={item}
          repostedCollapseState={listCollapseState?.reposted}
        />
        {comment && (
          <FeedComment
            code={code}
            collapseState={listCollapseState?.comments?.[comment.id]}
            comment={comment}
            isActivityOwner={isAuthor}
            isActivityPinned={pinned}
            isReCollapseNeed={isReCollapseNeed}
            onCollapseChange={onCollapseChange}
          />
        )}
      </View>
    </ErrorBoundary>
  );
};

const INSET = { paddingHorizontal: PAGE_PADDING };
