import { getYAxisDomain as getRoundYAxisDomain } from '@korvane/instruments';
import type { ReturnType } from '@korvane/settings';
import type { Nullish } from '@korvane/utils';
import { extent } from 'd3-array';
import { type ScaleLinear, scaleLinear } from 'd3-scale';
import type { Series } from './point';

/** From a value to its place from the top. */
export type ScaleY = ScaleLinear<number, number>;

/** Room left below and above the line, as a share of what its values span. */
const PADDING = { below: 0.1, above: 0.15 };

type Options = {
  currentPrice?: number | Nullish;
  data: Series;
  returnType?: ReturnType;
  threshold?: number | Nullish;
};

/** The values between which a chart is drawn; round ones for a chart of returns. */
export const getYAxisDomain = ({
  currentPrice,
  data,
  returnType,
  threshold,
}: Options): [low: number, high: number] => {
  if (returnType) return getRoundYAxisDomain({ currentPrice, data, returnType, threshold });
  const [low = 0, high = 0] = extent([
    ...data.map(({ value }) => value),
    threshold,
    currentPrice,
  ] as number[]);
  return [low, high];
};

export const getScaleY = ([low, high]: readonly [number, number], height: number): ScaleY => {
  const span = high - low;
  return scaleLinear([low - PADDING.below * span, high + PADDING.above * span], [height, 0]);
};
