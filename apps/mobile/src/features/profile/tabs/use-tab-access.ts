import { GET_PROFILE_DETAILS, useIsMe, useRelations } from '@korvane/profile';
import { useQueryClient } from '@korvane/query';
import type { TextKey } from '@korvane/translations';
import { useEffect } from 'react';
import type { ProfileRecord } from '../profile-record';

/**
 * Whether a member's portfolio or watchlist may be requested, and which text replaces it otherwise.
 */
export const useTabAccess = (profile: ProfileRecord, kind: 'portfolio' | 'watchlist') => {
  const isMe = useIsMe(profile.username);
  const { isBlocked = false, isFollowing } = useRelations(profile);
  const isOpen = isMe || isFollowing || profile.is_public;

  /** The key of the text that replaces the list; undefined if the list is shown. */
  const getNotice = (hasList: boolean): TextKey | undefined => {
    if (isBlocked) return 'profile:profile_blocked_subheader';
    if (!isOpen) return `profile:private_subtitle_${kind}`;
    if (hasList) return undefined;
    return `profile:${isMe ? 'owner' : 'guest'}_no_${kind}_subtitle`;
  };
  return { canAsk: isOpen && !isBlocked, getNotice };
};

/**
 * Loads the profile again when it may have become private while the reader looks at it: a list is
 * suddenly empty, or a follow is only a pending request.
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
      // After a failure, the cached profile stays.
      .catch(() => {});
  }, [client, isDoubtful, username]);
};
