/*
 * Lays out a loaded post as the header of a paged list whose rows are its comments. The caller
 * supplies the data and the paging callbacks, and this component adds scrolling to a start index,
 * the action for editing and the indicator for the next page. Since the post is the list's header,
 * it scrolls away with the comments.
 */
import type { ActivityFragment, FullCommentFragment } from '@korvane/activities';
import { RStyleSheet } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { PagedList } from '../../components/PagedList';
import { PostWrapper } from '../../components/post-card/PostWrapper';
import { useActivityIndicator } from '../../components/use-activity-indicator';
import { CommentWithChildren } from './CommentWithChildren';
import { useEditCommentAction } from './use-edit-comment-action';
import { useScrollToIndex } from './use-scroll-to-index';

/**
 * Fixes the list's type parameter, so that the picked props are those of a list of comments.
 */
type ListProps = ComponentProps<typeof PagedList<FullCommentFragment>>;
type Props = Pick<ListProps, 'onEndReached' | 'onRefresh' | 'refreshing'> & {
  activity: ActivityFragment;
  comments: FullCommentFragment[];
  isFetchMore: boolean;
  /** Set if the comments couldn't be loaded. */
  onRetry?: () => void;
  /** The index of the comment at which the page opens. */
  initialScrollIndex?: number;
};

/** The full post, with its comments below. */
export const PostDetailsView = ({
  activity,
  comments,
  initialScrollIndex,
  isFetchMore,
  onRetry,
  ...list
}: Props) => {
  // The index counts comments and not the header, so 0 is the first comment below the post.
  const scrolling = useScrollToIndex(comments, initialScrollIndex);
  const edit = useEditCommentAction();
  const [indicator] = useActivityIndicator({
    loading: isFetchMore,
    props: { style: styles.indicator },
    withDestroy: true,
  });
  // The scroll props are spread after the caller's and win where names are equal. The margin
  // follows the child count: a comment that ends with a link to its answers gets 16 below it, any
  // other 8.
  return (
    <PagedList
      {...list}
      {...scrolling}
      contentContainerStyle={styles.content}
      data={comments}
      initialNumToRender={10}
      keyExtractor={getKey}
      ListFooterComponent={indicator ?? undefined}
      ListHeaderComponent={<PostWrapper isDetails item={activity} />}
      maxToRenderPerBatch={10}
      onEndReachedThreshold={0.5}
      onRetryPage={onRetry}
      renderItem={({ item }) => (
        <CommentWithChildren
          comment={item}
          isActivityOwner={activity.isAuthor}
          onEdit={edit}
          style={item.count_children > 0 ? styles.answered : styles.comment}
        />
      )}
    />
  );
};

/**
 * List keys must be strings, while the IDs are numbers. Defined outside the component, the
 * function stays the same between renders.
 */
const getKey = ({ id }: FullCommentFragment) => String(id);

const styles = RStyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 30 },
  comment: { marginBottom: 8 },
  answered: { marginBottom: 16 },
  indicator: { marginBottom: 0 },
});
