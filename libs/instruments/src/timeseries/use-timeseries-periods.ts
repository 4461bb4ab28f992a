import { useTranslation } from '@korvane/translations';
import { TimeseriesPeriod } from '@korvane/utils';
import { useCallback, useEffect, useRef, useState } from 'react';
import { PERIODS, PERIODS_OPTIONS } from './periods';

type Periods = readonly TimeseriesPeriod[];

type Options = {
  initialPeriod?: TimeseriesPeriod;
  /** Which period replaces an empty one: the first enabled one, or the last. */
  findOrder?: 'default' | 'reverse';
};

/** The selected period of a chart, and the disabled periods, which are empty. */
export const useTimeseriesPeriods = ({
  initialPeriod = TimeseriesPeriod.INTRADAY,
  findOrder = 'default',
}: Options = {}) => {
  const { t } = useTranslation();
  const [selectedPeriod, selectPeriod] = useState(initialPeriod);
  const [disabledPeriods, setDisabledPeriods] = useState<Periods>([]);
  // Two periods may turn out empty before the next render.
  const latest = useRef(disabledPeriods);

  const disablePeriods = useCallback((next: Periods | ((previous: Periods) => Periods)) => {
    latest.current = typeof next === 'function' ? next(latest.current) : next;
    setDisabledPeriods(latest.current);
  }, []);

  const disablePeriodAndGetNext = useCallback(
    async (period: TimeseriesPeriod) => {
      disablePeriods((previous) => (previous.includes(period) ? previous : [...previous, period]));
      return findAllowed(latest.current, findOrder) ?? null;
    },
    [disablePeriods, findOrder],
  );

  const enablePeriod = useCallback(
    (period: TimeseriesPeriod) =>
      disablePeriods((previous) => previous.filter((disabled) => disabled !== period)),
    [disablePeriods],
  );

  const getIsPeriodAllowed = (period: TimeseriesPeriod) => !disabledPeriods.includes(period);

  useEffect(() => {
    const next =
      disabledPeriods.includes(selectedPeriod) && findAllowed(disabledPeriods, findOrder);
    if (next) selectPeriod(next);
  }, [disabledPeriods, selectedPeriod, findOrder]);

  return {
    changePeriod(period: TimeseriesPeriod) {
      if (getIsPeriodAllowed(period)) selectPeriod(period);
    },
    disablePeriodAndGetNext,
    disablePeriods,
    enablePeriod,
    disabledPeriods,
    getIsPeriodAllowed,
    hasActivePeriods: disabledPeriods.length < PERIODS.length,
    periods: PERIODS,
    periodsOptions: PERIODS_OPTIONS.map(({ label, value }) => ({
      label: t(label),
      value,
      disabled: !getIsPeriodAllowed(value),
    })),
    selectedPeriod,
  };
};

const findAllowed = (disabled: Periods, order: Options['findOrder']) => {
  const isAllowed = (period: TimeseriesPeriod) => !disabled.includes(period);
  return order === 'reverse' ? PERIODS.findLast(isAllowed) : PERIODS.find(isAllowed);
};
