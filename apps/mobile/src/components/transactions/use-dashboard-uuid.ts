import { getDashboards } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import type { Nullish } from '@korvane/utils';

/** Gives a function that finds a portfolio's uuid by its number, among those that are known. */
export const useDashboardUUID = () => {
  const queryClient = useQueryClient();
  return (id: number | Nullish) =>
    id ? getDashboards(queryClient).find((dashboard) => dashboard.id === id)?.uuid : undefined;
};
