import { useIsLoggedIn } from '@korvane/auth';
import { useIsMe, useKnownProfile, useRelations } from '@korvane/profile';
import { useState } from 'react';
import { useMutualProfiles } from '../people/use-mutual-profiles';
import type { ProfileRecord } from '../profile-record';

/** The page waits this long for the answer. A later answer pushes the content below it down. */
const MUTUAL_FOLLOWERS_TIMEOUT_MS = 1000;

/**
 * The followers that a member and the reader have in common. Whether the reader may see them is
 * often cached from a list; otherwise the answer for the profile says it.
 */
export const useMutualFollowers = (username: string, profile: ProfileRecord | undefined) => {
  const known = useKnownProfile(username);
  const { isPrivate = true } = useRelations(profile ?? known ?? undefined);
  const isLoggedIn = useIsLoggedIn();
  const isMe = useIsMe(username);
  const { data, isLoading } = useMutualProfiles({
    context: { timeLimit: MUTUAL_FOLLOWERS_TIMEOUT_MS },
    skip: isPrivate || isMe || !isLoggedIn,
    variables: { username, limit: 2 },
  });

  // Once the page was shown, it stays: a new request, for instance after a private account has
  // accepted the reader, doesn't bring the skeleton back.
  const [isShown, setShown] = useState(false);
  if (profile && !isLoading && !isShown) setShown(true);
  return { mutual: data, isLoading: isLoading && !isShown };
};
