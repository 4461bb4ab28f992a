import type { useProfile } from '@korvane/profile';

/** Somebody, as his own page knows him. */
export type ProfileRecord = NonNullable<ReturnType<typeof useProfile>['profile']>;
