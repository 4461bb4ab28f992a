/*
 * Lists a thread as flat rows, where row 0 is the comment that was answered and the later rows are
 * its answers. The thread object from the caller provides the rows, the paging callbacks and the
 * position of the highlighted answer, while hooks here add scrolling, refreshing, editing and
 * answering. The label for earlier answers sits inside row 0, between the comment and the first
 * loaded answer.
 */
import type { FullCommentFragment } from '@korvane/activities';
import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { CommentContainer } from '../../components/comments/CommentContainer';
import { PagedList } from '../../components/PagedList';
import { useActivityIndicator } from '../../components/use-activity-indicator';
import { useRefresh } from '../../hooks/use-refresh';
import { LoadPreviousLabel } from './LoadPreviousLabel';
import { getRowId } from './show-comment';
import { useAnswerAction } from './use-answer-action';
import { PAGE_SIZE } from './use-comment-pages';
import { useEditCommentAction } from './use-edit-comment-action';
import { useScrollToIndex } from './use-scroll-to-index';
import type { useThreadComments } from './use-thread-comments';
import { useViewabilityConfig } from './use-viewability-config';

type Props = {
  /**
   * Derived from the hook's result, so a change of what it returns is checked here as well.
   */
  thread: ReturnType<typeof useThreadComments>;
  parent: number;
  highlighted?: number;
  /** Whether the signed-in member is the author of the post. */
  isActivityOwner: boolean;
};

/** A comment and its answers, connected by a line. */
export const ThreadView = ({ highlighted, isActivityOwner, parent, thread }: Props) => {
  // The index is a position in `comments`, so it counts the thread's first comment as 0. When it
  // is defined, the first render covers a page of answers and that comment, hence the extra 1;
  // otherwise 5 rows are enough.
  const { comments, highlightedIndex } = thread;
  const [isRefreshing, refresh] = useRefresh(thread.refetch);
  const scrolling = useScrollToIndex(comments, highlightedIndex);
  const viewability = useViewabilityConfig({ highlighted });
  const edit = useEditCommentAction();
  const answer = useAnswerAction();
  const [indicator] = useActivityIndicator({ loading: thread.isFetchMore });
  // The position decides how a row looks. Of three rows, 0 is the unindented comment, 1 and 2 are
  // nested, and 2 ends the line. A comment without answers is both first and last, and gets no
  // line because the length isn't above 1.
  return (
    <PagedList
      {...scrolling}
      contentContainerStyle={styles.content}
      data={comments}
      // A list can only scroll to a row that it has rendered.
      initialNumToRender={highlightedIndex === undefined ? 5 : PAGE_SIZE + 1}
      keyExtractor={getKey}
      ListFooterComponent={indicator ?? undefined}
      onEndReached={thread.onEndReached}
      onEndReachedThreshold={0.5}
      onRefresh={refresh}
      onRetryPage={thread.onRetry}
      refreshing={isRefreshing}
      renderItem={({ index, item }) => (
        <View id={getRowId(item.id)} style={index === 0 && styles.first}>
          <CommentContainer
            comment={item}
            isActivityOwner={isActivityOwner}
            isHighlighted={item.id === highlighted}
            isLast={index === comments.length - 1}
            isNested={index > 0}
            isThread
            onAnswer={answer}
            onEdit={edit}
            rootParent={parent}
            withThreadIndicator={comments.length > 1}
          />
          {index === 0 && (
            <LoadPreviousLabel offset={thread.offset} onPress={thread.onLoadPreviousComments} />
          )}
        </View>
      )}
      viewabilityConfigCallbackPairs={viewability}
    />
  );
};

/**
 * An ID stays with its comment when earlier answers are put in front, whereas an index would shift
 * and make rows change their content.
 */
const getKey = ({ id }: FullCommentFragment) => String(id);

const styles = RStyleSheet.create({
  content: { paddingHorizontal: 16 },
  first: { marginTop: 26 },
});
