import type { Nullish, TimeseriesPeriod } from '@korvane/utils';
import { useState } from 'react';
import { getInstrumentReturn, getThreshold } from '../vocabulary/returns';
import type { TimeseriesPoint } from './use-get-timeseries-query';

type Options = {
  currentPrice: number | Nullish;
  eod: number | { value: number } | Nullish;
  period: TimeseriesPeriod;
  timeseries: readonly TimeseriesPoint[];
};

/** The return since the chart's beginning: up to the price under the finger, else up to now. */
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
