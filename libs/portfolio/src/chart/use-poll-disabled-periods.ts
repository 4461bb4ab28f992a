import { useQueryClient } from '@korvane/query';
import type { TimeseriesPeriod } from '@korvane/utils';
import { useEffect, useMemo } from 'react';
import { useStore } from 'react-redux';
import { fetchTimeseries } from '../fetching/timeseries-query';
import { DashboardFields } from '../record/dashboard-record';
import { getDisplayCurrency, type RootState } from '../store/dashboard-state';
import { useDashboard } from '../store/selectors';
import { getShownRows } from './adjusted-timeseries';

/**
 * Asks again for the periods that had nothing to show, while somebody looks. Those that have
 * something by now are enabled again.
 */
export const usePollDisabledPeriods = (
  uuid: string,
  disabledPeriods: readonly TimeseriesPeriod[],
  enablePeriod: (period: TimeseriesPeriod) => void,
  active = true,
) => {
  const queryClient = useQueryClient();
  const { getState } = useStore<RootState>();
  const invested = useDashboard(uuid, DashboardFields.MAX_UNREALIZED_PURCHASE_PRICE);
  // It remembers which periods it has asked for, and how often.
  const poller = useMemo(
    () =>
      createPoller(async (period) => {
        const currency = getDisplayCurrency(getState());
        const rows = await fetchTimeseries(uuid, period, queryClient, currency);
        const isFilled = getShownRows(rows, period).length > 0;
        if (isFilled) enablePeriod(period);
        return isFilled;
      }),
    [enablePeriod, getState, queryClient, uuid],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: after a trade all may have something.
  useEffect(() => (active ? poller.stop : undefined), [active, invested, poller]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: as above.
  useEffect(() => {
    if (active) disabledPeriods.forEach(poller.start);
  }, [active, disabledPeriods, invested, poller]);
};

/** Seconds. */
const LONGEST_WAIT = 32;

/** Asks at once, and then after longer and longer waits until the answer is yes. */
const createPoller = (ask: (period: TimeseriesPeriod) => Promise<boolean>) => {
  const timers = new Map<TimeseriesPeriod, ReturnType<typeof setTimeout>>();

  const wait = (period: TimeseriesPeriod, seconds: number) => {
    const timer = setTimeout(async () => {
      // Without an answer it isn't asked again.
      const isDone = await ask(period).catch(() => undefined);
      if (timers.get(period) !== timer || isDone === undefined) return;
      if (isDone) timers.delete(period);
      else if (seconds < LONGEST_WAIT) wait(period, seconds * 2 || 2);
    }, seconds * 1000);
    timers.set(period, timer);
  };

  return {
    /** One that was given up isn't begun again before everything has stopped. */
    start(period: TimeseriesPeriod) {
      if (!timers.has(period)) wait(period, 0);
    },
    stop() {
      for (const timer of timers.values()) clearTimeout(timer);
      timers.clear();
    },
  };
};
