/*
 * Logs one analytics event when a member views someone else's profile, reducing everything but the
 * username to yes-or-no values.
 */
import { getProfileSmallAvatar, type ProfileThumbnail } from '@korvane/thumbnails';
import { Analytics, EVENTS } from '@korvane/utils';
import type { ProfileMeta } from './profile-metrics';

interface VisitedProfile {
  username?: string | null;
  is_public?: boolean | null;
  description?: string | null;
  blocked?: { id?: number } | null;
  subscribing?: { id?: number } | null;
  thumbnail?: ProfileThumbnail | null;
}

interface Visit {
  isMe: boolean;
  profile: VisitedProfile | null | undefined;
  meta: ProfileMeta;
}

export const trackVisitedProfile = ({ isMe, meta, profile }: Visit) => {
  // Own visits aren't logged, nor are visits without a profile.
  if (isMe || !profile) return;
  // A relation counts only if it has an id, so `blocked: null` gives false. `is_follower` tells
  // whether the profile follows the member, not the reverse.
  Analytics.log(EVENTS.PROFILE_VIEWED, {
    username: profile.username ?? '',
    is_public: Boolean(profile.is_public),
    is_blocked: Boolean(profile.blocked?.id),
    is_follower: Boolean(profile.subscribing?.id),
    has_avatar: getProfileSmallAvatar(profile.thumbnail) !== '',
    has_bio: Boolean(profile.description),
    has_portfolio: meta.hasPortfolio,
    has_watchlist: meta.hasWatchlist,
    has_posts: meta.hasPosts,
  });
};
