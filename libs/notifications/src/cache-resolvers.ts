import { countFollow, FOLLOW_STATUS } from '@korvane/profile';
import {
  type CacheResolvers,
  type FieldFunctionOptions,
  type FieldMergeFunction,
  type FieldPolicy,
  getBaseQueryResolver,
  getSimplePaginator,
  isNextPage,
  type QueryClientCache,
  type Reference,
} from '@korvane/query';
import { isGrouped } from './grouping';
import type { NotificationData } from './record';

const PAGING = ['limit', 'offset'];
const UNIQUE = { uniqBy: '__ref' };

const join = getSimplePaginator(UNIQUE);

/**
 * One list for all arguments. It ignores the variables, because those of the next page of
 * notifications would continue this list too.
 */
const list: FieldPolicy = {
  keyArgs: false,
  merge: (existing, incoming, options) =>
    join(existing, incoming, { ...options, variables: undefined }),
};

/**
 * Leaves out notifications that are newer than the list, because they belong above it, not between
 * its pages.
 */
const continueDown: FieldMergeFunction = (existing, incoming, options) => {
  const { args, readField, variables } = options;
  const timeOf = (notice: Reference) => readField<string>('created', notice) ?? '';
  const held: Reference[] = existing?.results ?? [];
  if (!incoming?.results || !held.length || !isNextPage({ args, variables })) {
    return join(existing, incoming, options);
  }
  const [oldest = ''] = held.map(timeOf).sort();
  const results = incoming.results.filter((notice: Reference) => timeOf(notice) <= oldest);
  return join(existing, { ...incoming, results }, options);
};

const withReactions = { merge: true, fields: { reactions: list } };

const readGrouped = (_: unknown, { readField }: FieldFunctionOptions) =>
  isGrouped({
    notification_type: readField<string>('notification_type'),
    data: readField<NotificationData>('data'),
    count_senders: readField<number>('count_senders'),
  });

/**
 * Removes answered follow requests from all lists, also from those that aren't loaded again, and
 * counts the accepted followers. Lists without these requests keep their counts: they may have been
 * loaded after the server saved the answer.
 */
const removeAnswered: FieldMergeFunction = (_, incoming, options) => {
  const { args, cache, readField } = options;
  const { all_pending, status } = args?.payload ?? {};
  const answered = new Set<string>();
  for (const follower of [incoming ?? []].flat() as Reference[]) {
    const request = `PendingFollower:${readField('id', follower)}`;
    const profile = readField<Reference>('follower', { __ref: request });
    const id = profile && readField<number>('id', profile);
    const isLoaded = cache.evict({ id: request });
    if (isLoaded) answered.add(request);
    cache.modify({ id: cache.identify(follower), fields: { status: () => status } });
    // A second answer to the same request changes nothing.
    if (status === FOLLOW_STATUS.ACCEPTED && (isLoaded || all_pending))
      countFollow(options, id, 'subscribing', 1);
  }
  (cache as QueryClientCache).safeQueryModify({
    fields: {
      getPendingFollowers(list: { count?: number; results?: Reference[] } | null) {
        const removed = list?.results?.filter(({ __ref }) => answered.has(__ref)).length;
        return removed ? { ...list, count: Math.max(0, (list?.count ?? 0) - removed) } : list;
      },
    },
  });
  return incoming;
};

/** Cache rules for notifications and follow requests. */
export const cacheResolvers = {
  queries: {
    getNotifications: {
      ...getBaseQueryResolver('getNotifications', PAGING),
      merge: continueDown,
    },
    getNotificationSenders: getBaseQueryResolver('getNotificationSenders', PAGING, UNIQUE),
    // The badge, the screen and the full list load pages of different sizes.
    getPendingFollowers: getBaseQueryResolver('getPendingFollowers', ['offset'], UNIQUE),
  },
  mutations: {
    updatePendingFollower: { merge: removeAnswered },
    bulkUpdatePendingFollower: { merge: removeAnswered },
  },
  types: {
    Notification: { merge: true, fields: { grouped: { read: readGrouped } } },
    ActivityReactionsNotification: withReactions,
    CommentReactionsNotification: withReactions,
    NotificationInstrumentContext: { merge: true, fields: { activities: list } },
    CommentedActivityNotificationContext: { merge: true },
  },
} satisfies CacheResolvers;
