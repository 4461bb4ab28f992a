import type { useProfile } from '@korvane/profile';

/** The profile as its own page loads it. */
export type ProfileRecord = NonNullable<ReturnType<typeof useProfile>['profile']>;
