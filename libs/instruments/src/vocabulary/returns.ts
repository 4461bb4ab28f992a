import { type Nullish, ReturnState, TimeseriesPeriod } from '@korvane/utils';

type Valued = { value?: number | null };
/** A number, or an object or series that has one. */
type Source = number | Valued | readonly Valued[] | Nullish;

export interface InstrumentReturn {
  absolute: number;
  /** In percent. */
  relative: number;
  state: ReturnState;
  /** The value at the end. */
  value: number;
}

export const getInstrumentReturnAbsolute = (base: number, target: number) => target - base;

export const getInstrumentReturnRelative = (base: number, target: number) =>
  base === 0 ? 0 : ((target - base) / base) * 100;

/** The return between two values; undefined if the first one is unknown. */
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

/**
 * The value that the return of a chart is compared with: the previous close for a day, else the
 * first value.
 */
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
