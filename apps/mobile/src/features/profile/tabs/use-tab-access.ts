import { GET_PROFILE_DETAILS, useIsMe, useRelations } from '@korvane/profile';
import { useQueryClient } from '@korvane/query';
import type { TextKey } from '@korvane/translations';
import { useEffect } from 'react';
import type { ProfileRecord } from '../profile-record';

/** Whether somebody's list may be asked for, and the words that stand in its place. */
export const useTabAccess = (profile: ProfileRecord, kind: 'portfolio' | 'watchlist') => {
  const isMe = useIsMe(profile.username);
  const { isBlocked = false, isFollowing } = useRelations(profile);
  const isOpen = isMe || isFollowing || profile.is_public;

  /** The key of a text; none where there is a list. */
  const getNotice = (hasList: boolean): TextKey | undefined => {
    if (isBlocked) return 'profile:profile_blocked_subheader';
    if (!isOpen) return `profile:private_subtitle_${kind}`;
    if (hasList) return undefined;
    return `profile:${isMe ? 'owner' : 'guest'}_no_${kind}_subtitle`;
  };
  return { canAsk: isOpen && !isBlocked, getNotice };
};

/**
 * Somebody may close their page while it is read. Then what they share is empty all at once, or a
 * follow is no more than a request: so what is known of them is asked for once more.
 */
export const useRenewedAccess = (profile: ProfileRecord, isEmpty: boolean) => {
  const client = useQueryClient();
  const { canAsk } = useTabAccess(profile, 'portfolio');
  const { isPending = false } = useRelations(profile);
  const { username } = profile;
  const isDoubtful = canAsk && (isEmpty || isPending);
  useEffect(() => {
    if (!isDoubtful) return;
    client
      .query(GET_PROFILE_DETAILS, { fetchPolicy: 'network-only', variables: { username } })
      // Then the last that was heard holds.
      .catch(() => {});
  }, [client, isDoubtful, username]);
};
