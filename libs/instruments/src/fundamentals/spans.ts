import type { Translate } from '@korvane/translations';
import { interpolate, Logger, type Nullish } from '@korvane/utils';
import { formatPrice, type PriceFormat } from '../vocabulary/format-price';

/** The lowest and the highest price of a period. */
export interface FinancialSpan {
  low: number;
  high: number;
  lowFormatted: string;
  highFormatted: string;
  /** Where the marker of the current price starts, in percent of the bar's width. */
  barOffset: number;
  title: string;
}

type Period = 'intraday' | 'year';
export type FinancialSpans = Partial<Record<Period, FinancialSpan>>;

interface Bounds {
  low: number;
  high: number;
}

interface Options extends PriceFormat {
  /** The width of the marker, in percent of the bar's width. */
  barGap: number;
  currentPrice: number;
  /** `periods` has no fixed type. It's an empty list if there are none. */
  performance: { periods?: unknown } | Nullish;
  t: Translate;
}

/** The spans of today and of the last year, if they are known. */
export const composeSpans = ({
  barGap,
  currentPrice,
  performance,
  t,
  ...format
}: Options): FinancialSpans | undefined => {
  const periods = (performance?.periods ?? {}) as Partial<Record<Period, Bounds | null>>;

  const toSpan = (type: Period, { low, high }: Bounds): FinancialSpan | undefined => {
    try {
      const barOffset = getBarOffset({ low, high }, currentPrice, barGap);
      if (Number.isNaN(barOffset)) throw new Error('Bar offset for financials span is NaN');
      return {
        low,
        high,
        lowFormatted: formatPrice(low, format),
        highFormatted: formatPrice(high, format),
        barOffset,
        title: t(`instrument:${type}_span`),
      };
    } catch (error) {
      Logger.error(error, { type });
      return undefined;
    }
  };
  const { intraday, year } = periods;
  if (!intraday && !year) return undefined;
  return {
    intraday: intraday ? toSpan('intraday', intraday) : undefined,
    year: year ? toSpan('year', year) : undefined,
  };
};

/** Places the middle of the marker at the price. A price outside of the span widens it. */
const getBarOffset = ({ low, high }: Bounds, price: number, barGap: number) => {
  const half = barGap / 2;
  const range = [Math.min(price, low), Math.max(price, high)] as const;
  return interpolate(price, range, [half, 100 - half]) - half;
};
