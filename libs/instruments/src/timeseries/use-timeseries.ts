import { InstrumentCategoryEnum } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import {
  type Nullish,
  runAfterInteractions,
  TimeseriesPeriod,
  useDynamicEffect,
} from '@korvane/utils';
import { useEffect, useState } from 'react';
import { usePriceSubscription } from '../quotes/use-price-subscription';
import { prefetchAllTimeseries, useGetTimeseriesQuery } from './use-get-timeseries-query';
import { useReturnsCalculation } from './use-returns-calculation';
import { useTimeseriesAutoRefetch } from './use-timeseries-auto-refetch';
import { useTimeseriesPeriods } from './use-timeseries-periods';

type Options = {
  /** The price before the first quote. */
  lastValue: number | Nullish;
  subscribeToPriceUpdates?: boolean;
  /** Whether the screen is focused. Below another one, the chart stays as it is. */
  focused?: boolean;
  variables: { currency: string; isin: string };
};

/**
 * The chart of an instrument: the prices of the selected period, the current price and the return.
 */
export const useTimeseries = ({
  lastValue,
  subscribeToPriceUpdates = true,
  focused = true,
  variables: { currency, isin },
}: Options) => {
  const client = useQueryClient();
  const [selectedPeriod, changePeriod] = useState<TimeseriesPeriod>(TimeseriesPeriod.INTRADAY);
  // If today has no prices, the longest period is shown.
  const { disabledPeriods, disablePeriods, disablePeriodAndGetNext, periodsOptions } =
    useTimeseriesPeriods({ findOrder: 'reverse' });

  const { eod, error, instrument, isEmpty, isInitialLoading, isLoading, refetch, timeseries } =
    useGetTimeseriesQuery({
      onCompleted({ length }) {
        if (length === 0) return;
        // Waits until the screen is ready, because that is more important.
        runAfterInteractions(() => prefetchAllTimeseries({ client, currency, isin }));
      },
      variables: { currency, isin, period: selectedPeriod },
    });

  const currentPrice = usePriceSubscription({
    currency,
    isin,
    options: { subscribe: subscribeToPriceUpdates && Boolean(instrument), focused },
    value: lastValue || timeseries.at(-1)?.value || 0,
  });

  const { instrumentReturn, setPointedValue, threshold } = useReturnsCalculation({
    currentPrice,
    eod,
    period: selectedPeriod,
    timeseries,
  });

  useTimeseriesAutoRefetch({ id: isin, refetch, selectedPeriod, focused });

  useDynamicEffect(() => {
    disablePeriods([]);
    changePeriod(TimeseriesPeriod.INTRADAY);
  }, [isin]);

  useEffect(() => {
    if (isLoading || !isEmpty) return;
    disablePeriodAndGetNext(selectedPeriod).then((next) => {
      if (next) changePeriod(next);
    });
  }, [isLoading, isEmpty, selectedPeriod, disablePeriodAndGetNext]);

  return {
    changePeriod,
    currentPrice,
    disabledPeriods,
    eod,
    error,
    instrument,
    instrumentReturn,
    isCrypto: instrument?.category === InstrumentCategoryEnum.CRYPTO,
    isInitialLoading,
    isLoading,
    periods: periodsOptions,
    refetch,
    selectedPeriod,
    setPointedValue,
    threshold,
    timeseries,
  };
};
