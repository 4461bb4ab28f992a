/*
 * Decides what a post's page shows: an outline while it loads, a message if the post is missing,
 * or the post with its comments and a form below. One hook supplies the data, the outcome and a
 * refetch function, which serves the pull to refresh, the return from the background and the retry
 * button alike. The form's code arrives by a separate import, and an empty view holds its place
 * until then.
 */
import { provideLinkedTexts } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Page } from '../../controls/Page';
import { useIsDrawing } from '../../hooks/use-is-drawing';
import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { useRefresh } from '../../hooks/use-refresh';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import { makeScreen } from '../../navigation/make-screen';
import type { ROUTE } from '../../navigation/route';
import { TEST_IDS } from '../../test-ids';
import { type CommentFormParams, withCommentForm } from './comment-form/with-comment-form';
import { Missing } from './Missing';
import { PostDetailsSkeleton } from './PostDetailsSkeleton';
import { PostDetailsView } from './PostDetailsView';
import { usePostDetails } from './use-post-details';
import { usePostDetailsHeader } from './use-post-details-header';

/**
 * Takes up room at the bottom while the form loads, so that the list above doesn't start at full
 * height and shrink later.
 */
const FormPlace = () => <View style={styles.form} />;

/** Loaded separately, so that the post can be read earlier. */
const CommentForm = makeLazyComponent(
  async () => {
    const { CommentForm } = await import('./comment-form/CommentForm');
    return CommentForm;
  },
  { provideTexts: provideLinkedTexts, Substitute: FormPlace },
);

/**
 * Merges this screen's parameters into the shared interface, so that navigating to the route is
 * checked against them.
 */
declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.ACTIVITY.POST_DETAILS]: PostDetailsParams;
  }
}

type PostDetailsParams = Omit<CommentFormParams, 'parent'> & {
  /**
   * Opens the page at the comments if set. It is the ID of one of the comments that lists show
   * below the post.
   */
  commentId?: number;
};

const PostDetails = ({ autoFocus, code, commentId }: PostDetailsParams) => {
  const { activity, comments, outcome, refetch, ...list } = usePostDetails(code);
  const [isRefreshing, refresh] = useRefresh(refetch);
  useRefetchFromBackground(refetch);
  const isDrawing = useIsDrawing(outcome === 'loading');
  // The header gets the post no earlier than the body does, so both leave the loading state
  // together.
  usePostDetailsHeader(outcome === 'found' && !isDrawing ? activity : undefined);

  if (isDrawing) return <PostDetailsSkeleton />;
  // A failed request offers a retry, any other outcome says that the post doesn't exist. The check
  // of `activity` also narrows its type for the code below.
  if (outcome !== 'found' || !activity) {
    return <Missing isFailed={outcome === 'failed'} onRetry={refetch} type="shared:activity" />;
  }
  // The comment's ID doesn't select a row. An ID such as 345 gives index 0, the first comment
  // below the post, and without an ID the index is undefined and the page opens at the top.
  return (
    <>
      <Page hasNavigation testID={TEST_IDS.POST_DETAILS.SCREEN}>
        <PostDetailsView
          {...list}
          activity={activity}
          comments={comments}
          initialScrollIndex={commentId ? 0 : undefined}
          onRefresh={refresh}
          refreshing={isRefreshing}
        />
      </Page>
      <CommentForm activity={code} autoFocus={autoFocus} />
    </>
  );
};

/** A post with its comments. */
export const PostDetailsScreen = makeScreen(withCommentForm(PostDetails), {
  safeAreaProps: { skip: true },
});

// The height of the empty form.
const styles = RStyleSheet.create({ form: { height: 69 } });
