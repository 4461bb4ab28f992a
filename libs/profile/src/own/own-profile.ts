import { createStaticSelector, useCacheSelector } from '@korvane/query';
import type { BaseProfileWithoutRelationsFragment } from '../generated';
import { GET_MY_BASE_PROFILE } from './get-my-base-profile';

/** The cached fields of the profile. Nested objects are complete. */
export type OwnProfile = Partial<BaseProfileWithoutRelationsFragment>;

/** Reads the signed-in member's profile from the cache. It may be missing. */
export const readMyBaseProfileFromCache = createStaticSelector(
  GET_MY_BASE_PROFILE,
  (data) => (data?.profile ?? undefined) as OwnProfile | undefined,
);

/** The signed-in member's cached profile. The component is updated when it changes. */
export const useMyBaseProfile = () =>
  (useCacheSelector(GET_MY_BASE_PROFILE)?.profile ?? undefined) as OwnProfile | undefined;

export const useIsMe = (username: string | null | undefined): boolean => {
  const profile = useMyBaseProfile();
  return profile?.username !== undefined && profile.username === username;
};

export const useIsMeModerator = (): boolean => useMyBaseProfile()?.is_moderator === true;

export const useIsMyProfilePublic = (): boolean => useMyBaseProfile()?.is_public === true;

export const useMeHaveProfile = (): boolean => useMyBaseProfile() !== undefined;
