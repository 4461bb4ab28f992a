import { ReturnType } from '@korvane/settings';
import { isNotNullish, type Nullish } from '@korvane/utils';

/**
 * Removes inner points of a long series at equal distances. At least half of the points are kept.
 */
export const getDispersedTimeseries = <Point>(
  timeseries: readonly Point[],
  maximum: number,
): readonly Point[] => {
  const { length } = timeseries;
  if (length <= maximum) return timeseries;
  const gap = Math.max(Math.ceil(maximum / (length - maximum)), 2);
  return timeseries.filter((_, index) => index % gap !== 0 || index === 0 || index === length - 1);
};

type DomainOptions = {
  currentPrice?: number | Nullish;
  data: readonly { value?: number | null }[];
  returnType: ReturnType;
  threshold: number | Nullish;
};

/** The lowest and highest value of the chart's axis. An almost flat line gets a margin. */
export const getYAxisDomain = ({
  currentPrice,
  data,
  returnType,
  threshold,
}: DomainOptions): [low: number, high: number] => {
  const values = data.map(({ value }) => value).filter(isNotNullish);
  const all = [...(values.length > 0 ? values : [0]), threshold, currentPrice].filter(isNotNullish);
  const low = Math.min(...all);
  const high = Math.max(...all);

  const spread = high - low;
  const spreadPercent = (spread / Math.abs(low)) * 100;
  const limit = returnType === ReturnType.ABSOLUTE ? 0.75 : 0.0075;
  const margin = spreadPercent <= limit ? spread * 2 * (limit - spreadPercent) : 0;
  return widenToRoundValues(low - margin, high + margin);
};

/** Rounds both values to multiples of a step. The range has about seven steps. */
const widenToRoundValues = (low: number, high: number): [low: number, high: number] => {
  const roughStep = (high - low) / 7;
  const power = 10 ** Math.floor(Math.log10(roughStep));
  const step = power * ([1, 2, 5].find((factor) => factor * power >= roughStep) ?? 10);
  // A range without width has no step.
  return step > 0 ? [Math.floor(low / step) * step, Math.ceil(high / step) * step] : [low, high];
};
