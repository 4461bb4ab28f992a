/*
 * Turns past dividends and two user choices, the growth rate and the time span, into a yearly
 * forecast. Both choices are local state, and the amounts are calculated again on each render.
 * Input passes a check before it reaches the state, so the forecast never sees an invalid rate or
 * span.
 */
import { useCurrentTaxRate } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { useState } from 'react';
import { getPaidTotals } from '../key-figures';
import type { Payment } from '../payment';
import { buildForecast, DEFAULT_TIMESPANS, isValidTimespan } from './forecast-periods';
import { ForecastCalculations, validatedGrowthRate } from './growth-rates';

const DEFAULT_EXPECTED_GROWTH_RATE = 0.06;

type Dividend = Omit<Payment, 'amount'> & { amount?: number | null };

/** A forecast of the yearly dividends, based on those of the last twelve months. */
export const useDividendsForecast = ({ dividends }: { dividends: readonly Dividend[] }) => {
  const { t } = useTranslation();
  const taxRate = useCurrentTaxRate();
  const [timespan, setTimespan] = useState(10);
  // The typed text is kept beside the rate, because a lone `-` counts as 0 and couldn't be
  // restored from the number.
  const [{ rate, rateUi }, setRate] = useState({
    rate: DEFAULT_EXPECTED_GROWTH_RATE,
    rateUi: ForecastCalculations.toUiGrowthRate(DEFAULT_EXPECTED_GROWTH_RATE),
  });

  // Missing amounts count as 0. With a total of 100 and a tax rate of 0.25, the forecast starts
  // from 75.
  const { ttm } = getPaidTotals(dividends.map((one) => ({ ...one, amount: one.amount ?? 0 })));
  const growthRates = ForecastCalculations.getGrowthRates(rate);
  return {
    forecast: buildForecast({ payout: ttm * (1 - taxRate), rates: growthRates, timespan }),
    growthRates,
    growthRatesUI: {
      expected: rateUi,
      optimistic: ForecastCalculations.toUiGrowthRate(growthRates.optimistic),
      pessimistic: ForecastCalculations.toUiGrowthRate(growthRates.pessimistic),
    },
    timespan,
    timespanOptions: DEFAULT_TIMESPANS.map((years) => ({
      id: years,
      label: `${years} ${t('tools:years_plural')}`,
      value: years,
    })),
    infoMessage: ttm === 0 ? t('dashboard:empty_forecast_explanation') : undefined,
    changeTimespan(value: unknown) {
      if (isValidTimespan(value)) setTimespan(value);
    },
    // Rejected text such as `101` changes nothing, so the field keeps its last accepted text.
    changeExpectedGrowthRate(value: string) {
      const accepted = validatedGrowthRate(value);
      if (accepted) setRate(accepted);
    },
  };
};
