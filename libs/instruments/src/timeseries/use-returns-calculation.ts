import type { Nullish, TimeseriesPeriod } from '@korvane/utils';
import { useState } from 'react';
import { getInstrumentReturn, getThreshold } from '../vocabulary/returns';
import type { InstrumentTimeseriesPoint } from './use-get-timeseries-query';

type Options = {
  currentPrice: number | Nullish;
  eod: number | { value: number } | Nullish;
  period: TimeseriesPeriod;
  timeseries: readonly InstrumentTimeseriesPoint[];
};

/** The return since the start of the chart, up to the selected point or else up to now. */
export const useReturnsCalculation = ({ currentPrice, eod, period, timeseries }: Options) => {
  const [pointedValue, setPointedValue] = useState<number | null>(null);
  const threshold = getThreshold({ eod, period, timeseries });
  const target = pointedValue ?? currentPrice ?? timeseries.at(-1);
  const isKnown = threshold !== 0 && timeseries.length > 0;
  return {
    instrumentReturn: isKnown ? getInstrumentReturn(threshold, target) : undefined,
    setPointedValue,
    threshold,
  };
};
