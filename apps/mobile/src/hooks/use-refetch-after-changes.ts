import { useQueryClient } from '@korvane/query';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useRefetchWhenPossible } from './use-refetch-when-possible';

/** What is done in one place and shown in another, by the API's names for it. */
export const CHANGES = {
  FOLLOWS: ['createdFollower', 'deleteFollower', 'bulkCreateFollower'],
  BOOKMARKS: ['bookmarkActivity', 'deleteBookmarkActivity'],
  POSTS: ['createActivity'],
} as const;

interface Options {
  /** The tab with the list, if it is on one, is the one that is open. */
  isOpen?: boolean;
  /** What is done in the list itself changes nothing in it, or it would move under the finger. */
  isSteady?: boolean;
}

/** Asks again for a list that its reader has changed from elsewhere, as soon as it is in sight. */
export const useRefetchAfterChanges = (
  changes: readonly string[],
  refetch: () => void,
  { isOpen = true, isSteady = false }: Options = {},
) => {
  const client = useQueryClient();
  const isInSight = useIsFocused() && isOpen;
  const refetchInSight = useRefetchWhenPossible(isInSight, refetch);
  const hear = useEffectEvent((name: string, change: Promise<unknown>) => {
    if (!changes.includes(name) || (isSteady && isInSight)) return;
    // Also when it has failed: without an answer, nobody knows whether it was made.
    change.then(refetchInSight, refetchInSight);
  });
  useEffect(() => client.listenToChanges((name, change) => hear(name, change)), [client]);
};
