import { createStaticSelector, useCacheSelector } from '@korvane/query';
import type { BaseProfileWithoutRelationsFragment } from '../generated';
import { GET_MY_BASE_PROFILE } from './get-my-base-profile';

/** As far as it is cached; what is there is there as a whole. */
export type OwnProfile = Partial<BaseProfileWithoutRelationsFragment>;

/** The signed-in person's profile as the last answers left it in the cache; there may be none. */
export const readMyBaseProfileFromCache = createStaticSelector(
  GET_MY_BASE_PROFILE,
  (data) => (data?.profile ?? undefined) as OwnProfile | undefined,
);

/** The same, and every change of it. */
export const useMyBaseProfile = () =>
  (useCacheSelector(GET_MY_BASE_PROFILE)?.profile ?? undefined) as OwnProfile | undefined;

export const useIsMe = (username: string | null | undefined): boolean => {
  const profile = useMyBaseProfile();
  return profile?.username !== undefined && profile.username === username;
};

export const useIsMeModerator = (): boolean => useMyBaseProfile()?.is_moderator === true;

export const useIsMyProfilePublic = (): boolean => useMyBaseProfile()?.is_public === true;

export const useMeHaveProfile = (): boolean => useMyBaseProfile() !== undefined;
