import { getYAxisDomain as getRoundYAxisDomain } from '@korvane/instruments';
import type { ReturnType } from '@korvane/settings';
import type { Nullish } from '@korvane/utils';
import { getExtent } from './extent';
import type { Series } from './point';
import { createScale } from './scale';

/** Space below and above the line, as a fraction of the range of values. */
const PADDING = { below: 0.1, above: 0.15 };

type Options = {
  currentPrice?: number | Nullish;
  data: Series;
  returnType?: ReturnType;
  threshold?: number | Nullish;
};

/** Lowest and highest value of the y axis; round values for a chart of returns. */
export const getYAxisDomain = ({
  currentPrice,
  data,
  returnType,
  threshold,
}: Options): [low: number, high: number] => {
  if (returnType) return getRoundYAxisDomain({ currentPrice, data, returnType, threshold });
  return getExtent([...data.map(({ value }) => value), threshold, currentPrice]);
};

export const getScaleY = ([low, high]: readonly [number, number], height: number) => {
  const span = high - low;
  return createScale([low - PADDING.below * span, high + PADDING.above * span], [height, 0]);
};
