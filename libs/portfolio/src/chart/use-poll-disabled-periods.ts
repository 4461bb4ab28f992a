import type { TimeseriesPeriod } from '@korvane/utils';
import { useEffect, useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { DashboardFields } from '../record/dashboard-record';
import { prefetchPeriod } from '../store/actions';
import type { Dispatch } from '../store/dashboard-state';
import { useDashboard } from '../store/selectors';
import { getShownRows } from './adjusted-timeseries';

/** While `active`, requests empty periods again and enables those that have data by now. */
export const usePollDisabledPeriods = (
  uuid: string,
  disabledPeriods: readonly TimeseriesPeriod[],
  enablePeriod: (period: TimeseriesPeriod) => void,
  active = true,
) => {
  const dispatch = useDispatch<Dispatch>();
  const invested = useDashboard(uuid, DashboardFields.MAX_UNREALIZED_PURCHASE_PRICE);
  // Kept between renders, because it knows which periods were requested and how often.
  const poller = useMemo(
    () =>
      createPoller(async (period) => {
        const { timeseries } = await dispatch(prefetchPeriod({ uuid, period })).unwrap();
        const isFilled = getShownRows(timeseries, period).length > 0;
        if (isFilled) enablePeriod(period);
        return isFilled;
      }),
    [dispatch, enablePeriod, uuid],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: a trade may fill all periods.
  useEffect(() => (active ? poller.stop : undefined), [active, invested, poller]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: as above.
  useEffect(() => {
    if (active) disabledPeriods.forEach(poller.start);
  }, [active, disabledPeriods, invested, poller]);
};

const MAX_POLL_DELAY_SECONDS = 32;

/** Asks at once, and then with longer and longer delays until the answer is true. */
const createPoller = (ask: (period: TimeseriesPeriod) => Promise<boolean>) => {
  const timers = new Map<TimeseriesPeriod, ReturnType<typeof setTimeout>>();

  const wait = (period: TimeseriesPeriod, seconds: number) => {
    const timer = setTimeout(async () => {
      // After a failed request, it doesn't ask again.
      const isDone = await ask(period).catch(() => undefined);
      if (timers.get(period) !== timer || isDone === undefined) return;
      if (isDone) timers.delete(period);
      else if (seconds < MAX_POLL_DELAY_SECONDS) wait(period, seconds * 2 || 2);
    }, seconds * 1000);
    timers.set(period, timer);
  };

  return {
    /** Does nothing if the period was started before, unless `stop` was called since. */
    start(period: TimeseriesPeriod) {
      if (!timers.has(period)) wait(period, 0);
    },
    stop() {
      for (const timer of timers.values()) clearTimeout(timer);
      timers.clear();
    },
  };
};
