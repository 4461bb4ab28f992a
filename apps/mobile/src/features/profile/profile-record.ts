import type { useProfile } from '@korvane/profile';

/** Somebody, as their own page knows them. */
export type ProfileRecord = NonNullable<ReturnType<typeof useProfile>['profile']>;
