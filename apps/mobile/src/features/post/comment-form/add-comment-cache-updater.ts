import {
  type ActivityFragment,
  GET_ACTIVITY,
  GET_COMMENTS,
  GET_THREAD_COMMENTS,
  getAddCommentCacheUpdater,
} from '@korvane/activities';

interface CommentList {
  count: number;
  results?: readonly ({ id: number } | null)[] | null;
}

/** Appends a new comment to the cached lists, and shows it below the post in lists of posts. */
export const addCommentCacheUpdaterMobile = getAddCommentCacheUpdater(
  ({ activityCode, cache, comment, languages = [], parentCommentId, rootParentCommentId }) => {
    // The cached lists include translations, and a new comment has none yet.
    const added = { ...comment, translated: null };
    const extend = <List extends CommentList>(list: List) => {
      const results = list.results ?? [];
      // An earlier attempt may have added it already, although the answer was lost.
      if (results.some((known) => known?.id === added.id)) return list;
      return { ...list, count: list.count + 1, results: [...results, added] };
    };

    const putFirst = (post: ActivityFragment) => {
      const latest = post.last_comments ?? [];
      if (latest.some(({ id }) => id === added.id)) return post;
      return { ...post, last_comments: [added, ...latest] };
    };

    cache.batch({
      update() {
        const thread = { parent: rootParentCommentId, languages, skipParent: true };
        cache.updateQuery(
          { query: GET_THREAD_COMMENTS, variables: thread },
          (data) => data?.thread && { ...data, thread: extend(data.thread) },
        );
        if (parentCommentId) return;
        const comments = { activity: activityCode, parent__isnull: true, languages };
        cache.updateQuery(
          { query: GET_COMMENTS, variables: comments },
          (data) => data?.comments && { ...data, comments: extend(data.comments) },
        );
        cache.updateQuery(
          { query: GET_ACTIVITY, variables: { code: activityCode, languages } },
          (data) => data?.activity && { activity: putFirst(data.activity) },
        );
      },
    });
  },
);
