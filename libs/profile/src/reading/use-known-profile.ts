import { useQueryClient } from '@korvane/query';
import { useState } from 'react';
import { getProfileByUsername } from '../cache/cached-profiles';
import { useProfileFragment } from './use-profile-fragment';

/** A profile from the cache, as posts and lists have loaded it, or null. */
export const useKnownProfile = (username: string) => {
  const cache = useQueryClient().getCache();
  const [id = 0] = useState(() => getProfileByUsername({ cache, username, fields: ['id'] })?.id);
  return useProfileFragment(id);
};
