import type { GetPortfolioPerformanceQuery } from '@korvane/gql';
import { getMonths, getQuarters, getYears } from '../calculation/periods';

export type PerformanceData = NonNullable<GetPortfolioPerformanceQuery['performance']>;
export type PerformancePoint = PerformanceData['timeseries'][number];

/** What adds up over time. */
type Flows = Omit<PerformancePoint, 'date' | 'invested_capital' | 'relative_return'>;

export interface PerformanceInsights extends Flows {
  currency: string;
  /** The purchase price of what was held at the end. */
  invested_capital: number;
  /** After costs and taxes, and before them. */
  total: number;
  totalGains: number;
  /** The time-weighted return, as a fraction. */
  ttwror: number;
}

/** What the portfolio had returned since the period began. */
interface CurvePoint {
  date: string;
  ttwror: number;
}

export interface PerformancePeriod {
  insights: PerformanceInsights;
  timeseries: CurvePoint[];
}

export interface YearPerformance extends PerformancePeriod {
  /** All of them, also those without a point. */
  byMonth: Record<number, PerformancePeriod>;
  byQuarter: Record<number, PerformancePeriod>;
}

export interface PerformanceTree {
  alltime: PerformancePeriod;
  /** Lacks while there is nothing to tell. */
  byYear?: Record<number, YearPerformance>;
}

/** A period in which nothing has happened. */
const stubGroup = (currency: string): PerformancePeriod => ({
  insights: {
    costs: 0,
    coupons: 0,
    currency,
    dividends: 0,
    interests: 0,
    invested_capital: 0,
    price_gains: 0,
    realized_gains: 0,
    taxes: 0,
    total: 0,
    totalGains: 0,
    ttwror: 0,
  },
  timeseries: [],
});

const stubGroups = (keys: readonly number[], currency: string) =>
  Object.fromEntries(keys.map((key) => [key, stubGroup(currency)]));

export const stubYearPerformance = (currency: string): YearPerformance => ({
  ...stubGroup(currency),
  byMonth: stubGroups(getMonths(), currency),
  byQuarter: stubGroups(getQuarters(), currency),
});

export const stubPerformance = (
  series: readonly PerformancePoint[],
  currency: string,
): PerformanceTree => {
  const alltime = stubGroup(currency);
  if (series.length === 0) return { alltime };
  const years = getYears(series).map((year) => [year, stubYearPerformance(currency)]);
  return { alltime, byYear: Object.fromEntries(years) };
};
