import type { ApolloCache, addToCount, QueryClientCache } from '@korvane/query';
import { modifyActivity } from './modify-activity';

interface CounterChange {
  updater: ReturnType<typeof addToCount>;
  /** The parent comment. Missing for a comment on the post itself. */
  parent?: number | null;
  /** The first comment of the thread. */
  rootParent?: number | null;
  /** The post's code. */
  activity?: string | null;
}

/**
 * Updates the numbers of comments of the post, the parent comment and the first comment of the
 * thread.
 */
export const modifyCommentsCounter = (
  cache: ApolloCache,
  { updater, parent, rootParent, activity }: CounterChange,
) =>
  cache.batch({
    optimistic: false,
    update() {
      modifyActivity(cache, activity, {
        count_comments: updater,
        count_top_comments: parent ? null : updater,
      });
      const counted = parent ? [parent, rootParent] : [];
      for (const id of new Set(counted)) {
        if (id != null) {
          (cache as QueryClientCache).safeModify({
            __typename: 'ActivityComment',
            keyFields: { id },
            fields: { count_children: updater },
          });
        }
      }
    },
  });
