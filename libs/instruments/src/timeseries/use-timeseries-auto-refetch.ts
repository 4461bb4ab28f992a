import type { TimeseriesPeriod } from '@korvane/utils';
import { useEffect, useRef } from 'react';
import { REFETCH_INTERVALS_MS } from './periods';

type Options = {
  /** The id of the instrument or portfolio. Another one starts again. */
  id: string | undefined;
  refetch: () => unknown;
  selectedPeriod: TimeseriesPeriod;
  /** If false, old prices are only reloaded once this is true again. */
  focused?: boolean;
};

/** Reloads the prices of the selected period whenever they are old. */
export const useTimeseriesAutoRefetch = ({
  id,
  refetch,
  selectedPeriod,
  focused = true,
}: Options) => {
  const fetchTimes = useRef({ start: 0, byPeriod: new Map<TimeseriesPeriod, number>() });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another id resets the times.
  useEffect(() => {
    fetchTimes.current = { start: Date.now(), byPeriod: new Map() };
  }, [id]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another id needs a new timer.
  useEffect(() => {
    const interval = REFETCH_INTERVALS_MS[selectedPeriod];
    if (!interval || !focused) return;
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
  }, [focused, id, refetch, selectedPeriod]);
};
