/*
 * Decides whether a member's list may be requested and which title and subtitle replace it. The
 * texts are translation keys, looked up by the kind of list and the reason for its absence. The
 * reason follows from the viewer's identity, their relation to the member and the profile's
 * visibility.
 */
import { useIsMe, useRelations } from '@korvane/profile';
import type { ProfileRecord } from '../profile-record';

type Kind = 'portfolio' | 'watchlist';
type Notice = { title: string; subtitle: string };

/**
 * Stands outside the table because it is the same for both kinds of list.
 */
const BLOCKED: Notice = {
  title: 'profile:profile_blocked',
  subtitle: 'profile:profile_blocked_subheader',
};

/** By what stands between the viewer and the list. */
const NOTICES: Record<Kind, Record<'private' | 'own' | 'empty', Notice>> = {
  portfolio: {
    private: { title: 'profile:private', subtitle: 'profile:private_subtitle_portfolio' },
    own: {
      title: 'profile:owner_no_portfolio_title',
      subtitle: 'profile:owner_no_portfolio_subtitle',
    },
    empty: {
      title: 'profile:guest_no_portfolio_title',
      subtitle: 'profile:guest_no_portfolio_subtitle',
    },
  },
  watchlist: {
    private: { title: 'profile:private', subtitle: 'profile:private_subtitle_watchlist' },
    own: {
      title: 'profile:owner_no_watchlist_title',
      subtitle: 'profile:owner_no_watchlist_subtitle',
    },
    empty: {
      title: 'profile:guest_no_watchlist_title',
      subtitle: 'profile:guest_no_watchlist_subtitle',
    },
  },
};

/** Whether somebody's list may be asked for, and what stands in its place when there is none. */
export const useTabAccess = (profile: ProfileRecord, kind: Kind) => {
  const isMe = useIsMe(profile.username);
  const { isBlocked = false, isFollowing } = useRelations(profile);
  // One of the three is enough: a private profile is open to its owner and to followers.
  const isOpen = isMe || isFollowing || profile.is_public;

  // The order matters. Blocking outranks privacy, and both outrank hasList, so a private portfolio
  // yields the private text even when hasList is true. Only then do the owner and a guest get
  // different texts for an empty list.
  const getNotice = (hasList: boolean): Notice | undefined => {
    if (isBlocked) return BLOCKED;
    if (!isOpen) return NOTICES[kind].private;
    return hasList ? undefined : NOTICES[kind][isMe ? 'own' : 'empty'];
  };
  // A public profile with a block is open, yet canAsk is false.
  return { canAsk: isOpen && !isBlocked, getNotice };
};
