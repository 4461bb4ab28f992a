import { useIsMe, useRelations } from '@korvane/profile';
import type { ProfileRecord } from '../profile-record';

/** Whether somebody's list may be asked for, and the words that stand in its place. */
export const useTabAccess = (profile: ProfileRecord, kind: 'portfolio' | 'watchlist') => {
  const isMe = useIsMe(profile.username);
  const { isBlocked = false, isFollowing } = useRelations(profile);
  const isOpen = isMe || isFollowing || profile.is_public;

  /** The key of a text; none where there is a list. */
  const getNotice = (hasList: boolean): string | undefined => {
    if (isBlocked) return 'profile:profile_blocked_subheader';
    if (!isOpen) return `profile:private_subtitle_${kind}`;
    if (hasList) return undefined;
    return `profile:${isMe ? 'owner' : 'guest'}_no_${kind}_subtitle`;
  };
  return { canAsk: isOpen && !isBlocked, getNotice };
};
