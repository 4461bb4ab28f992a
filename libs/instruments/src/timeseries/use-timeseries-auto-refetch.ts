import type { TimeseriesPeriod } from '@korvane/utils';
import { useEffect, useRef } from 'react';
import { REFETCH_INTERVALS } from './periods';

type Options = {
  /** The instrument or portfolio; another one begins anew. */
  id: string | undefined;
  refetch: () => unknown;
  selectedPeriod: TimeseriesPeriod;
};

/** Asks again for the prices of the chosen period whenever they have grown old. */
export const useTimeseriesAutoRefetch = ({ id, refetch, selectedPeriod }: Options) => {
  const fetchTimes = useRef({ start: 0, byPeriod: new Map<TimeseriesPeriod, number>() });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another one's times don't count.
  useEffect(() => {
    fetchTimes.current = { start: Date.now(), byPeriod: new Map() };
  }, [id]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another one has a wait of its own.
  useEffect(() => {
    const interval = REFETCH_INTERVALS[selectedPeriod];
    if (!interval) return;
    const { start, byPeriod } = fetchTimes.current;
    const now = Date.now();
    const age = now - (byPeriod.get(selectedPeriod) ?? start);
    let repeating: ReturnType<typeof setInterval>;
    const first = setTimeout(
      () => {
        refetch();
        byPeriod.set(selectedPeriod, now);
        repeating = setInterval(() => refetch(), interval);
      },
      Math.max(0, interval - age),
    );
    return () => {
      clearTimeout(first);
      clearInterval(repeating);
    };
  }, [id, refetch, selectedPeriod]);
};
