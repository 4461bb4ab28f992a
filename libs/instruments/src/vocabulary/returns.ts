import { type Nullish, ReturnState, TimeseriesPeriod } from '@korvane/utils';

type Valued = { value?: number | null };
/** A plain value, or what carries one: a price, a point, a series. */
type Source = number | Valued | readonly Valued[] | Nullish;

export interface InstrumentReturn {
  absolute: number;
  /** In percent. */
  relative: number;
  state: ReturnState;
  /** Where the return leads to. */
  value: number;
}

export const getInstrumentReturnAbsolute = (base: number, target: number) => target - base;

export const getInstrumentReturnRelative = (base: number, target: number) =>
  base === 0 ? 0 : ((target - base) / base) * 100;

/** What was gained between two values; nothing when it isn't known where it began. */
export const getInstrumentReturn = (base: Source, target: Source): InstrumentReturn | undefined => {
  const from = getValue(base);
  const to = getValue(target) ?? from;
  if (from === undefined || to === undefined) return undefined;
  return {
    absolute: getInstrumentReturnAbsolute(from, to),
    relative: getInstrumentReturnRelative(from, to),
    state: from > to ? ReturnState.NEGATIVE : ReturnState.POSITIVE,
    value: to,
  };
};

type ThresholdOptions = {
  eod: number | Valued | Nullish;
  period: TimeseriesPeriod;
  timeseries: readonly Valued[];
};

/** What a chart's return is measured against: a day by the close before, the rest by its start. */
export const getThreshold = ({ eod, period, timeseries }: ThresholdOptions) => {
  const close = period === TimeseriesPeriod.INTRADAY ? getValue(eod) : undefined;
  return close ?? timeseries[0]?.value ?? 0;
};

const getValue = (source: Source): number | undefined => {
  if (isList(source)) return getValue(source.find(({ value }) => Number.isFinite(value)));
  const value = typeof source === 'object' ? source?.value : source;
  return typeof value === 'number' && !Number.isNaN(value) ? value : undefined;
};

const isList = (source: Source): source is readonly Valued[] => Array.isArray(source);
