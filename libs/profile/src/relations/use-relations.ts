/*
 * Joins the blocking, following, subscribing and reporting hooks into one object for a profile and
 * adds what depends on several of them, such as the button text. For the signed-in member's own
 * profile, a fixed object takes its place, whose functions do nothing. Callers can therefore use
 * the shared functions without first checking whose profile it is.
 */
import { useIsLoggedIn } from '@korvane/auth';
import { useTranslation } from '@korvane/translations';
import { useIsMeModerator, useMyBaseProfile } from '../own/own-profile';
import { defaultProfile, type RelatedProfile } from './relations';
import { useBlockingRelations } from './use-blocking-relations';
import { useFollowRelations } from './use-follow-relations';
import { useReportRelations } from './use-report-relations';
import { useSubscribingRelations } from './use-subscribing-relations';

interface Readings {
  isBlocked?: boolean;
  isFollowing?: boolean;
  isGuest?: boolean;
  isPending?: boolean;
  isRejected?: boolean;
  isSubscribing?: boolean;
}

/** The text of the follow button. */
export const getFollowTKey = ({
  isBlocked,
  isFollowing,
  isGuest,
  isPending,
  isSubscribing,
}: Readings) => {
  // The order decides when several are true. A follower who isn't followed back gets this text
  // even before a block is considered. A rejected request matches none of the cases and ends at
  // the plain follow text.
  if (isSubscribing && isGuest) return 'relations:follow_as_well';
  if (isBlocked) return 'relations:unblock_user';
  if (isFollowing) return 'relations:unfollow';
  return isPending ? 'relations:pending_invite' : 'relations:follow';
};

const doNothing = async () => {};
/**
 * Resolves to `false` like a `block` that has failed, so a caller that tests the result doesn't
 * take it for a success.
 */
const doNothingWell = async () => false;

/** For the signed-in member's own profile, nothing can be changed. */
const OWN_RELATIONS = {
  isMe: true,
  isFollowing: false,
  isSubscribing: false,
  shownPrompt: false,
  block: doNothingWell,
  follow: doNothing,
  hardBlock: doNothing,
  onBlock: doNothing,
  onHardBlock: doNothing,
  openUnblocking: doNothing,
  removeSubscriber: doNothing,
  report: doNothing,
  toggleMute: doNothing,
  unblock: doNothing,
  unfollow: doNothing,
};

const useOthersRelations = (profile: RelatedProfile) => {
  const { t } = useTranslation();
  const isLoggedIn = useIsLoggedIn();
  const isMeModerator = useIsMeModerator();
  const blocking = useBlockingRelations(profile);
  const following = useFollowRelations(profile);
  const subscribing = useSubscribingRelations(profile);
  const reporting = useReportRelations(profile);
  const { isFollowing } = following;
  const { isSubscribing } = subscribing;
  // A missing `is_public` counts as private until the profile is followed. `shownPrompt` is false
  // for a moderator who neither follows nor is followed, and for everybody while signed out.
  return {
    ...blocking,
    ...following,
    ...subscribing,
    ...reporting,
    isMe: false,
    isMeModerator,
    isPrivate: !isFollowing && !profile.is_public,
    followText: t(getFollowTKey({ ...blocking, ...following, ...subscribing })),
    shownPrompt: isLoggedIn && (isSubscribing || !profile.is_moderator || isFollowing),
  };
};

type OthersRelations = ReturnType<typeof useOthersRelations>;
/**
 * The keys of the fixed object are present for every profile. All others are optional in the
 * result of `useRelations`, since the own profile lacks them.
 */
type OfEverybody = keyof typeof OWN_RELATIONS;

/** The relations between the signed-in member and a profile, and the functions that change them. */
export const useRelations = (
  profile: RelatedProfile = defaultProfile,
): Pick<OthersRelations, OfEverybody> & Partial<Omit<OthersRelations, OfEverybody>> => {
  // Runs even for the own profile, because hooks must be called in the same order in each render.
  // Until the own profile is known, `isMe` is false.
  const relations = useOthersRelations(profile);
  const isMe = useMyBaseProfile()?.id === profile.id;
  return isMe ? OWN_RELATIONS : relations;
};
