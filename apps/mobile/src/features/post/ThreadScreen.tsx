/*
 * Shows one comment of a post with its answers, from two independent requests: one for the post
 * and one for the thread. Their outcomes are combined into a single state, where a missing part
 * comes before loading and loading before content. A wrapper around the screen decides when a
 * changed route parameter must start the thread afresh, which it does through the component's key.
 */
import { GET_ACTIVITY } from '@korvane/activities';
import { useQuery } from '@korvane/query';
import { useState } from 'react';
import { Page } from '../../controls/Page';
import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { makeScreen } from '../../navigation/make-screen';
import type { ROUTE } from '../../navigation/route';
import { useFeedLanguages } from '../../store/selectors/settings';
import { CommentForm } from './comment-form/CommentForm';
import { type CommentFormParams, withCommentForm } from './comment-form/with-comment-form';
import { Missing } from './Missing';
import { getOutcome } from './outcome';
import { ThreadPageHeader } from './ThreadPageHeader';
import { ThreadSkeleton } from './ThreadSkeleton';
import { ThreadView } from './ThreadView';
import { useLeaveWhenDeleted } from './use-leave-when-deleted';
import { useThreadComments } from './use-thread-comments';

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.ACTIVITY.THREAD]: ThreadParams;
  }
}

type ThreadParams = CommentFormParams & {
  /** The ID of the thread's first comment. */
  parent: number;
  /** The ID of the answer at which the thread opens. */
  highlighted?: number;
};

const Thread = ({ autoFocus, code, highlighted, parent }: ThreadParams) => {
  // The post is needed for two things: whether it exists, and whether the member wrote it. With
  // 'all', data that arrives together with an error is kept, so the outcome is judged from both.
  const { data, error, loading, refetch } = useQuery(GET_ACTIVITY, {
    variables: { code, languages: useFeedLanguages() },
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
  });
  const thread = useThreadComments({ code, params: { parent, highlighted } });
  useRefetchFromBackground(thread.refetch);
  useLeaveWhenDeleted(parent);

  const post = getOutcome({ error, isFound: Boolean(data?.activity?.code), loading });
  // The post stands first, so its message wins if both are missing. As this runs before the check
  // for loading, a missing post is reported even while the thread is still on its way.
  const missing = [
    { outcome: post, type: 'shared:activity' as const },
    { outcome: thread.outcome, type: 'community_deprecated:comment' as const },
  ].find(({ outcome }) => outcome === 'gone' || outcome === 'failed');
  if (missing) {
    // Repeats both requests, because the message names just the first missing part and the other
    // may have failed as well.
    const retry = () => Promise.all([refetch(), thread.refetch()]);
    return <Missing isFailed={missing.outcome === 'failed'} onRetry={retry} type={missing.type} />;
  }
  if (post === 'loading' || thread.outcome === 'loading') return <ThreadSkeleton />;
  // Undefined for an empty list or a comment without a profile. The page then appears without its
  // header.
  const author = thread.comments[0]?.profile;
  return (
    <>
      {author && <ThreadPageHeader author={author} code={code} />}
      <Page hasNavigation>
        <ThreadView
          highlighted={highlighted}
          isActivityOwner={Boolean(data?.activity?.isAuthor)}
          parent={parent}
          thread={thread}
        />
      </Page>
      <CommentForm activity={code} autoFocus={autoFocus} rootParentId={parent} />
    </>
  );
};

/** Renders a new thread when a link leads to another answer of the same thread. */
const ThreadAtAnswer = (props: ThreadParams) => {
  const { highlighted } = props;
  // Counts how often a link has led to an answer. Opened at answer 5 the count is 0, and a link to
  // answer 8 makes it 1. Removing the parameter stores undefined and leaves 1, so a later link to
  // 8 differs again and makes it 2.
  const [opened, setOpened] = useState({ highlighted, times: 0 });
  // The parameter is removed after the answer was seen. Then the thread must stay as it is.
  if (highlighted !== opened.highlighted) {
    // React allows a component to set its own state while rendering, and renders it again at once.
    // The stored value then equals the parameter, which ends the repetition.
    setOpened({ highlighted, times: opened.times + (highlighted ? 1 : 0) });
  }
  // A new key discards the old thread with its state and scroll position. The parent is part of
  // it, so another thread starts afresh too.
  return <Thread key={`${props.parent}_${opened.times}`} {...props} />;
};

/** A comment with all answers to it. */
export const ThreadScreen = makeScreen(withCommentForm(ThreadAtAnswer), {
  safeAreaProps: { skip: true },
});
