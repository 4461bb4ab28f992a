/*
 * Sends one mutation for the whole list and resolves without a value. A failure is passed to
 * `onError`, and without that callback it is dropped.
 */
import type { FollowerBulkCreateInput } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { BULK_CREATE_FOLLOWER } from '../documents/relations';

type Options = { onError?: (error: unknown) => void };

/** Follows several profiles at once. It doesn't update the cache. */
export const useBulkCreateFollower = ({ onError }: Options = {}) => {
  const client = useQueryClient();
  return ({ variables }: { variables: { payload: FollowerBulkCreateInput } }) =>
    client.mutate(BULK_CREATE_FOLLOWER, { variables }).then(
      () => {},
      (error) => onError?.(error),
    );
};
