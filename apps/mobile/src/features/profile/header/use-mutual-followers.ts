import { useIsLoggedIn } from '@korvane/auth';
import { useIsMe, useKnownProfile, useRelations } from '@korvane/profile';
import { useState } from 'react';
import { useMutualProfiles } from '../people/use-mutual-profiles';
import type { ProfileRecord } from '../profile-record';

/** How long the page waits for them. What came later would push everything below it down. */
const TIME_LIMIT = 1000;

/**
 * Whom the reader follows among somebody's followers. Lists have often told already whether they may
 * be seen; otherwise the profile does.
 */
export const useMutualFollowers = (username: string, profile: ProfileRecord | undefined) => {
  const known = useKnownProfile(username);
  const { isPrivate = true } = useRelations(profile ?? known ?? undefined);
  const isLoggedIn = useIsLoggedIn();
  const isMe = useIsMe(username);
  const { data, isLoading } = useMutualProfiles({
    context: { timeLimit: TIME_LIMIT },
    skip: isPrivate || isMe || !isLoggedIn,
    variables: { username, limit: 2 },
  });

  // A page that is shown doesn't go away again, such as when a private account lets the reader in.
  const [isShown, setShown] = useState(false);
  if (profile && !isLoading && !isShown) setShown(true);
  return { mutual: data, isLoading: isLoading && !isShown };
};
