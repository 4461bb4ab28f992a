import { useMyBaseProfile } from '../own/own-profile';
import { ProfileSearchListType } from '../vocabulary';

type Follower = { subscribing?: unknown };
export type ProfileFilter = (profile: Follower) => boolean;

export const filterOwnFollowers: ProfileFilter = ({ subscribing }) => Boolean(subscribing);

export const getProfilesFilterBy = (listType: ProfileSearchListType): ProfileFilter | undefined =>
  listType === ProfileSearchListType.FOLLOWED_BY ? filterOwnFollowers : undefined;

interface List {
  profileId: number | undefined;
  listType: ProfileSearchListType;
}

/** Filters the signed-in member's own followers, so that a removed follower disappears at once. */
export const useOwnConnectionsFilter = ({ listType, profileId }: List) => {
  const ownId = useMyBaseProfile()?.id;
  const isOwn = ownId !== undefined && ownId === profileId;
  return isOwn ? getProfilesFilterBy(listType) : undefined;
};
