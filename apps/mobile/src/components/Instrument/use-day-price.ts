import { Currency, type InstrumentCategoryEnum } from '@korvane/gql';
import { getThreshold, is, useGetTimeseriesQuery } from '@korvane/instruments';
import { GET_BOND_FUNDAMENTALS } from '@korvane/portfolio';
import { useQuery } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { type Nullish, TimeseriesPeriod } from '@korvane/utils';
import { usePriceSubscriptionWithFocused } from '../../hooks/use-price-subscription-with-focused';
import { useCurrency } from '../../store/selectors/settings';

type Price = { value: number } | Nullish;
type Point = { timestamp: string; value: number };

type Instrument = {
  category: InstrumentCategoryEnum;
  currency: string;
  eodValue?: Price;
  lastValue?: Price;
  symbol: string;
  timeSeries?: readonly Point[] | Nullish;
};

/** The price of an instrument and its course over the day, as on the instrument's page. */
export const useDayPrice = (instrument: Instrument, options?: { subscribe?: boolean }) => {
  const { currency, eodValue, lastValue, symbol, timeSeries } = instrument;
  const ownCurrency = useCurrency();
  const bond = useBondDay(instrument);
  const day = bond ?? {
    // An index has no currency, but the request needs one.
    asked: currency === Currency.NOT_AVAILABLE ? ownCurrency : currency,
    currency,
    eod: eodValue,
    isPercent: false,
    last: lastValue?.value ?? 0,
    timeSeries: timeSeries ?? [],
  };
  const { asked, eod, last, ...shown } = day;
  const price = usePriceSubscriptionWithFocused({
    isin: symbol,
    currency: asked,
    value: last,
    options,
  });
  // On the first trading day, the first price takes the place of the last close.
  const base = getThreshold({
    eod,
    period: TimeseriesPeriod.INTRADAY,
    timeseries: shown.timeSeries,
  });
  return { ...shown, eod: base, price };
};

/** A bond is quoted in per cent of its nominal value: at 98, a nominal 100 € cost 98 €. */
const useBondDay = ({ category, symbol }: Instrument) => {
  const isBond = is.bond(category);
  const lang = useTranslation().i18n.language;
  const { data } = useQuery(GET_BOND_FUNDAMENTALS, {
    fetchPolicy: 'cache-first',
    skip: !isBond,
    variables: { lang, symbol },
  });
  const bond = data?.getInstrument?.fundamentals;
  const base = (bond && 'base_currency' in bond && bond.base_currency) || '';
  const { eod, timeseries } = useGetTimeseriesQuery({
    variables: { currency: base, isin: symbol, period: TimeseriesPeriod.INTRADAY },
  });
  if (!isBond || (data && !base)) return undefined;
  return {
    asked: base,
    currency: Currency.NOT_AVAILABLE,
    eod,
    isPercent: true,
    last: timeseries.at(-1)?.value ?? 0,
    timeSeries: timeseries,
  };
};
