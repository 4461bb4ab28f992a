/*
 * Turns the dividends of an instrument into the rows of an answer and derives yields from them.
 * The yields and the trailing sum start from the same list, so currencies and splits are handled
 * in one place. That list is just reversed, not sorted, so the instrument has to hold its
 * dividends with the oldest first.
 */
import { dayNumber } from '../calendar.ts';
import { isForecast } from '../market/dividends.ts';
import { isCurrency } from '../market/exchange-rates.ts';
import type { Instrument } from '../market/instrument.ts';
import { dayOf } from '../market/trading-hours.ts';
import type { Services } from '../services.ts';

export interface DividendArgs {
  currency?: string | null;
  dividend_type?: string[] | null;
}

/** The newest first, for one of today's units. */
export function listDividends(
  { currency: own, dividends, symbol }: Instrument,
  { currency: asked, dividend_type }: DividendArgs,
  { clock, market }: Services,
) {
  const now = clock.now();
  const today = dayOf(now.getTime());
  const currency = asked ?? own;
  if (!isCurrency(currency)) {
    return [];
  }
  return dividends
    .map((dividend) => {
      const { amount, ex_date, id, pay_date } = dividend;
      const [exDay, payDay] = [dayNumber(ex_date), dayNumber(pay_date)];
      const isPast = payDay < today;
      // A dividend paid before today is measured against the close and the exchange rate of its
      // payment day, a later one against the present ones.
      const price = isPast ? market.closeOn(symbol, payDay) : market.priceAt(symbol, now);
      const rate = market.rate(dividend.currency, currency, isPast ? new Date(pay_date) : now);
      // A split between the ex day and today makes this ratio differ from 1. With a ratio of 4 and
      // a rate of 1, an amount of 0.80 is listed as 0.20.
      const units = market.unitsSince(symbol, exDay) / market.unitsSince(symbol, today);
      const isExpected = isForecast(exDay, today);
      return {
        id: isExpected ? null : id,
        amount: (amount * rate) / units,
        currency,
        dividend_type: isExpected ? 'forecasted' : 'regular',
        ex_date,
        isin: symbol,
        pay_date,
        yield_amount: price ? amount / price : null,
      };
    })
    .filter((dividend) => !dividend_type || dividend_type.includes(dividend.dividend_type))
    .reverse();
}

/** The yields as fractions of the price, for each payment and for each calendar year. */
export function listYields(instrument: Instrument, services: Services) {
  const dividends = listDividends(instrument, {}, services);
  const payments = dividends.map(({ dividend_type, isin, pay_date, yield_amount }) => ({
    id: `${isin}-${pay_date}`,
    amount: yield_amount ?? 0,
    date: pay_date,
    isin,
    status: dividend_type,
    type: 'payment',
  }));
  // Forecasts count as well, so the sum of a year can contain payments that are still to come.
  const years = Map.groupBy(payments, ({ date }) => date.slice(0, 4));
  const yearly = [...years].map(([year, ofYear]) => ({
    id: `${instrument.symbol}-${year}`,
    amount: ofYear.reduce((sum, { amount }) => sum + amount, 0),
    date: `${year}-12-31`,
    isin: instrument.symbol,
    // The latest payment comes first, and its status is the least certain one.
    status: ofYear[0]?.status,
    type: 'yearly',
  }));
  return [...payments, ...yearly];
}

/** The dividends of the last twelve months as a fraction of the price. */
export function trailingYield(instrument: Instrument, services: Services, price: number): number {
  const today = dayOf(services.clock.now().getTime());
  const sum = listDividends(instrument, {}, services)
    .filter(({ pay_date }) => {
      // A payment of today has the age 0 and counts; one still to come has a negative age and
      // drops out, as does one of 365 days ago.
      const age = today - dayNumber(pay_date);
      return age >= 0 && age < 365;
    })
    .reduce((total, { amount }) => total + amount, 0);
  // The list was read without a currency and is in that of the instrument, so the price must be
  // too.
  return sum / price;
}
