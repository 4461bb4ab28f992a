import { useState } from 'react';
import { useSyncSelectedOnAggregation } from '../list/selection';
import { useDashboardRefetch } from '../list/use-dashboard-refetch';
import { useDashboardOverviewField } from '../store/cached-overview';
import { useReportedUpdate } from './use-dashboard-update';

/** Returns a function that adds a portfolio to the aggregated one, or removes it. */
export const useDashboardAggregationChange = () => {
  const update = useReportedUpdate();
  const syncSelected = useSyncSelectedOnAggregation();
  const { refetchAggregated } = useDashboardRefetch();

  return async (uuid: string, isCounted: boolean) => {
    if (!isCounted) syncSelected();
    const isSaved = await update(uuid, { use_for_aggregation: isCounted });
    if (isSaved) await refetchAggregated();
  };
};

export const useDashboardAggregation = (uuid: string) => {
  const change = useDashboardAggregationChange();
  const value = useDashboardOverviewField(uuid, 'use_for_aggregation');
  const [updating, setUpdating] = useState(false);
  return {
    value,
    updating,
    onChange(isCounted: boolean) {
      setUpdating(true);
      // Components show the failure of the part that they need.
      const end = () => setUpdating(false);
      return change(uuid, isCounted).then(end, end);
    },
  };
};
