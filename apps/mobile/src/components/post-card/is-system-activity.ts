import { ActivitySource } from '@korvane/gql';

/** Whether the post was written automatically, such as a post about a trade. */
export const isSystemActivity = (activity: { source?: string | null } | null | undefined) =>
  activity?.source === ActivitySource.SYSTEM;
