import { ActivitySource } from '@korvane/gql';

/** Written by the application for somebody, such as the news of a trade. */
export const isSystemActivity = (activity: { source?: string | null } | null | undefined) =>
  activity?.source === ActivitySource.SYSTEM;

type Keyed = { code?: string | null; id?: number | null };

export const activityKeyExtractor = ({ code, id }: Keyed, index: number) =>
  code || String(id ?? index);
