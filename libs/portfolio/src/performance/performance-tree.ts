import type { GetPortfolioPerformanceQuery } from '@korvane/gql';
import { getMonths, getQuarters, getYears } from '../calculation/periods';

export type PerformanceData = NonNullable<GetPortfolioPerformanceQuery['performance']>;
export type PerformancePoint = PerformanceData['timeseries'][number];

/** The fields that are added up over time. */
type Flows = Omit<PerformancePoint, 'date' | 'invested_capital' | 'relative_return'>;

export interface PerformanceInsights extends Flows {
  currency: string;
  /** The purchase price of what was held at the end. */
  invested_capital: number;
  /** The result after costs and taxes. `totalGains` is the result before them. */
  total: number;
  totalGains: number;
  /** The time-weighted return, as a fraction. */
  ttwror: number;
}

/** The return from the start of the period to this date. */
interface CurvePoint {
  date: string;
  ttwror: number;
}

export interface PerformancePeriod {
  insights: PerformanceInsights;
  timeseries: CurvePoint[];
}

export interface YearPerformance extends PerformancePeriod {
  /** Includes months without a point, as `byQuarter` does for quarters. */
  byMonth: Record<number, PerformancePeriod>;
  byQuarter: Record<number, PerformancePeriod>;
}

export interface PerformanceTree {
  alltime: PerformancePeriod;
  /** Missing if there are no points. */
  byYear?: Record<number, YearPerformance>;
}

/** An empty period. */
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
