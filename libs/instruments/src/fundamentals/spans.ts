import type { Translate } from '@korvane/translations';
import { interpolate, Logger, type Nullish } from '@korvane/utils';
import { formatPrice, type PriceFormat } from '../vocabulary/format-price';

/** Between which prices something was traded in a period. */
export interface FinancialSpan {
  low: number;
  high: number;
  lowFormatted: string;
  highFormatted: string;
  /** Where the mark of the current price begins, in per cent of the bar's width. */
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
  /** The width of the mark, in per cent of the bar's. */
  barGap: number;
  currentPrice: number;
  /** Its periods are free-form, and an empty list for none. */
  performance: { periods?: unknown } | Nullish;
  t: Translate;
}

/** The spans of today and of a year, as far as they are known. */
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

/** The middle of the mark stands where the price does; a price outside widens the span. */
const getBarOffset = ({ low, high }: Bounds, price: number, barGap: number) => {
  const half = barGap / 2;
  const range = [Math.min(price, low), Math.max(price, high)] as const;
  return interpolate(price, range, [half, 100 - half]) - half;
};
