/*
 * Fills the fundamentals of a bond from its row, with the remaining time counted from the clock of
 * the services.
 */
import { addMonths, dayNumber, dayText } from '../../calendar.ts';
import { dayOf } from '../../market/trading-hours.ts';
import { countries } from './baskets.ts';
import type { FundamentalsReader } from './reader.ts';

export const readBond: FundamentalsReader = (facts, { currency, name, symbol }, _, { clock }) => {
  const { coupon, issued, issuer, maturity = '' } = facts;
  const end = dayNumber(maturity);
  // A bond past its end has 0 years left. The last coupon is found by going back from the end by
  // these years, rounded up: with 2.4 years left, 36 months.
  const years = Math.max(0, (end - dayOf(clock.now().getTime())) / 365.25);
  const country = countries.get(facts.country);
  return {
    base_currency: currency,
    country: country?.name,
    coupon_rate: Number(coupon),
    description: `The ${issuer} pays ${coupon} % a year on this bond, and the whole amount back at its end.`,
    duration: Math.round(years * 10) / 10,
    isin: symbol,
    issue_date: issued,
    issuer,
    last_coupon: dayText(addMonths(end, -12 * Math.ceil(years))),
    maturity,
    name,
    par_value: Number(facts.par_value),
    region: country?.region,
    wkn: facts.country === 'DE' ? symbol.slice(5, 11) : null,
  };
};
