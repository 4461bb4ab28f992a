import { dayjs } from '@korvane/utils';
import { range } from 'es-toolkit/math';
import { ForecastCalculations, type GrowthRates } from './growth-rates';

/** In years. */
export const DEFAULT_TIMESPANS: readonly number[] = [10, 20, 30, 40];
const FORECAST_PERIODS = 6;

/** The dividends of one year if they grow as expected, more or less. */
export type ForecastPeriod = GrowthRates & {
  /** The year. */
  period: number;
  /**
   * Whether the year belongs to the chosen time span. Other years only fill the edges of the chart.
   */
  interactable: boolean;
  labeled: boolean;
};

type Options = {
  /** The dividends of the last twelve months. */
  payout: number;
  rates: GrowthRates;
  timespan: number;
};

export const isValidTimespan = (value: unknown): value is number =>
  DEFAULT_TIMESPANS.some((timespan) => timespan === value);

/**
 * The forecast for the chosen time span, with extra years before and after it for the edges of the
 * chart.
 */
export const buildForecast = ({ payout, rates, timespan }: Options): ForecastPeriod[] => {
  const current = dayjs().year();
  const start = current + 1;
  const end = start + timespan;
  const step = timespan / (FORECAST_PERIODS - 1);

  const getAmounts = (years: number): GrowthRates => ({
    expected: ForecastCalculations.getForecastedAmount(payout, rates.expected, years),
    optimistic: ForecastCalculations.getForecastedAmount(payout, rates.optimistic, years),
    pessimistic: ForecastCalculations.getForecastedAmount(payout, rates.pessimistic, years),
  });

  /** The last finite amounts. With a growth of -100 %, earlier amounts can't be calculated. */
  let known: GrowthRates = { expected: payout, optimistic: payout, pessimistic: payout };
  const previous = range(current, current - step / 2, -1).map((period): ForecastPeriod => {
    const amounts = getAmounts(period - current);
    if (Object.values(amounts).every(Number.isFinite)) known = amounts;
    return { period, ...known, interactable: false, labeled: false };
  });
  const future = range(start, end + step / 2 + 1).map((period): ForecastPeriod => {
    const interactable = period <= end;
    return {
      period,
      ...getAmounts(period - current),
      interactable,
      labeled: interactable && (period - start) % step === 0,
    };
  });
  return [...previous.reverse(), ...future];
};
