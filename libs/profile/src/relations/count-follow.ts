import { addToCount, type FieldFunctionOptions } from '@korvane/query';
import { safeModifyProfile } from '../cache/cached-profiles';
import { readMyBaseProfileFromCache } from '../own/own-profile';

/** Which numbers of the signed-in member and of the other profile include a follow. */
const COUNTED_IN = {
  /** The member follows the profile. */
  following: { own: 'followees_count', other: 'followers_count' },
  /** The profile follows the member. */
  subscribing: { own: 'followers_count', other: 'followees_count' },
} as const;

export type FollowKind = keyof typeof COUNTED_IN;

/**
 * Changes the numbers of both profiles when a follow begins (1) or ends (-1). The mutation's
 * variable `since` is the time at which it was sent.
 */
export const countFollow = (
  { cache, variables }: Pick<FieldFunctionOptions, 'cache' | 'variables'>,
  id: number | undefined,
  kind: FollowKind,
  change: -1 | 1,
) => {
  const { own, other } = COUNTED_IN[kind];
  const add = addToCount(change, variables?.since);
  safeModifyProfile({ cache, id: readMyBaseProfileFromCache(cache)?.id, fields: { [own]: add } });
  safeModifyProfile({ cache, id, fields: { [other]: add } });
};
