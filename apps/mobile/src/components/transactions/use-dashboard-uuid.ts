import { getDashboards } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import type { Nullish } from '@korvane/utils';

/** Returns a function that finds the uuid of a loaded portfolio by its id. */
export const useDashboardUUID = () => {
  const queryClient = useQueryClient();
  return (id: number | Nullish) =>
    id ? getDashboards(queryClient).find((dashboard) => dashboard.id === id)?.uuid : undefined;
};
