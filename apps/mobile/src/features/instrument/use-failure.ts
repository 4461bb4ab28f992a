import type { TimeseriesPeriod } from '@korvane/utils';
import { useState } from 'react';

type Options = {
  error: Error | undefined;
  period: TimeseriesPeriod;
  /** Whether there are prices to show. */
  isKnown: boolean;
  refetch: () => unknown;
};

/**
 * Whether the prices of a period have failed to load. This stays true during automatic retries, and
 * becomes false when the user retries.
 */
export const useFailure = ({ error, period, isKnown, refetch }: Options) => {
  const [failedPeriod, setFailedPeriod] = useState<TimeseriesPeriod>();
  if (error && !isKnown && failedPeriod !== period) setFailedPeriod(period);
  const isFailed = !isKnown && failedPeriod === period;
  return {
    isFailed,
    retry() {
      setFailedPeriod(undefined);
      refetch();
    },
  };
};
