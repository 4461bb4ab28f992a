import type { TimeseriesPeriod } from '@korvane/utils';
import { useState } from 'react';
import { useRetryWhenOnline } from '../../hooks/use-retry-when-online';

type Options = {
  error: Error | undefined;
  period: TimeseriesPeriod;
  /** There are prices to draw. */
  isKnown: boolean;
  refetch: () => unknown;
};

/**
 * Whether the prices of a period are missing. That stays so while they are asked for again and
 * again by themselves; only who presses a button sees it begin anew.
 */
export const useFailure = ({ error, period, isKnown, refetch }: Options) => {
  const [failedPeriod, setFailedPeriod] = useState<TimeseriesPeriod>();
  if (error && !isKnown && failedPeriod !== period) setFailedPeriod(period);
  const isFailed = !isKnown && failedPeriod === period;
  useRetryWhenOnline(refetch, isFailed);
  return {
    isFailed,
    retry() {
      setFailedPeriod(undefined);
      refetch();
    },
  };
};
