import type { FieldPolicy } from '@apollo/client';
import type { Modifier } from '@apollo/client/cache';

/**
 * The cache rule of a number that mutations change. It keeps the time at which the API last sent
 * another number.
 */
export const COUNT: FieldPolicy<number> = {
  merge(_, incoming, { existingData, storage }) {
    // Apollo gives the first parameter no value in a refetch.
    if (incoming !== existingData) storage.renewedAt = Date.now();
    return incoming;
  },
};

/**
 * Adds to a number when a mutation is answered. `since` is the time at which it was sent: a number
 * that the API has sent since then already includes the change.
 */
export const addToCount =
  (change: number, since = Number.POSITIVE_INFINITY): Modifier<number> =>
  (count, { storage }) =>
    typeof count === 'number' && !(storage.renewedAt > since) ? count + change : count;
