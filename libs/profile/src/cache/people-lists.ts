import type { PeopleLists } from '@korvane/query';
import type { BaseProfileFragment } from '../generated';
import { readMyBaseProfileFromCache } from '../own/own-profile';
import { FOLLOW_STATUS } from '../vocabulary';

type Person = Partial<BaseProfileFragment>;

const isFollowed = ({ following }: Person) => following?.status === FOLLOW_STATUS.ACCEPTED;
const isFollower = ({ subscribing }: Person) => Boolean(subscribing);
const isAnybody = () => true;

/** Whom the API still lists after the signed-in member has changed relations. */
export const peopleLists: PeopleLists = {
  getBlockedProfiles:
    () =>
    ({ blocked }: Person) =>
      Boolean(blocked),
  getFollowSuggestions:
    () =>
    ({ blocked, following }: Person) =>
      !blocked && !following?.status,
  getProfiles({ followed_by, follows }, cache) {
    const ownId = readMyBaseProfileFromCache(cache)?.id;
    if (ownId === undefined) return isAnybody;
    if (follows === ownId) return isFollowed;
    return followed_by === ownId ? isFollower : isAnybody;
  },
  mutualProfiles: () => isFollower,
};
