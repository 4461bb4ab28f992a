import { useQueryClient } from '@korvane/query';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useRefetchWhenPossible } from './use-refetch-when-possible';

const FOLLOWS = ['createdFollower', 'deleteFollower', 'bulkCreateFollower'];

/** Mutations that change lists on other screens, by their names in the API. */
export const CHANGES = {
  FOLLOWS,
  /** Also the answers to requests to follow the member. */
  FOLLOWERS: [...FOLLOWS, 'updatePendingFollower', 'bulkUpdatePendingFollower'],
  BOOKMARKS: ['bookmarkActivity', 'deleteBookmarkActivity'],
  POSTS: ['createActivity'],
} as const;

interface Options {
  /** Whether the tab that contains the list is open. True for a list without tabs. */
  isOpen?: boolean;
  /** Ignores changes made in the list itself, because its rows would move under the finger. */
  isSteady?: boolean;
}

/**
 * Fetches a list again after the user has changed it from another screen, as soon as it is visible.
 */
export const useRefetchAfterChanges = (
  changes: readonly string[],
  refetch: () => void,
  { isOpen = true, isSteady = false }: Options = {},
) => {
  const client = useQueryClient();
  const isVisible = useIsFocused() && isOpen;
  const refetchWhenVisible = useRefetchWhenPossible(isVisible, refetch);
  const handleChange = useEffectEvent((name: string, change: Promise<unknown>) => {
    if (!changes.includes(name) || (isSteady && isVisible)) return;
    // Also after a failure, because a change whose answer was lost may have been made.
    change.then(refetchWhenVisible, refetchWhenVisible);
  });
  useEffect(() => client.listenToChanges((name, change) => handleChange(name, change)), [client]);
};
