import type { useProfile } from '@korvane/profile';

/** Somebody, as his own page knows him. */
export type ProfileRecord = NonNullable<ReturnType<typeof useProfile>['profile']>;

/** Posts and comments outlive whoever wrote them. */
export const isDeletedProfile = (profile: { username?: string | null }) =>
  profile.username === null;
