import { useQueryClient } from '@korvane/query';
import { useState } from 'react';
import { getProfileByUsername } from '../cache/cached-profiles';
import { useProfileFragment } from './use-profile-fragment';

/** What posts and lists have told of somebody by now; null of a stranger. */
export const useKnownProfile = (username: string) => {
  const cache = useQueryClient().getCache();
  const [id = 0] = useState(() => getProfileByUsername({ cache, username, fields: ['id'] })?.id);
  return useProfileFragment(id);
};
