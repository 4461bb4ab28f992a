import { ActivitySource } from '@korvane/gql';

/** Written by the application for somebody, such as the news of a trade. */
export const isSystemActivity = (activity: { source?: string | null } | null | undefined) =>
  activity?.source === ActivitySource.SYSTEM;
