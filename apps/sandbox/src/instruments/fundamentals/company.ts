import { DAY_MS } from '../../figures/calendar.ts';
import { TABLE_DAY } from '../../market/course.ts';
import { isCurrency } from '../../market/exchange-rates.ts';
import { priceOf } from '../../market/prices.ts';
import { dayOf } from '../../market/trading-hours.ts';
import { seedOf } from '../../market/walk.ts';
import { type DividendArgs, listDividends, trailingYield } from '../dividends.ts';
import { countries } from './baskets.ts';
import type { Reader } from './reader.ts';

/** How the application is told that nobody has published one. */
const NO_TARGET_PRICE = -99999.99;
const REPORT_AGE_MS = 60 * DAY_MS;

/**
 * What is known of a company. Key figures follow from its simulated price, so that they fit it.
 * Amounts are in the currency of the share, but earnings per share in the asked one.
 */
export const readCompany: Reader = (facts, instrument, args, services) => {
  const { clock, market } = services;
  const { currency, symbol } = instrument;
  const now = clock.now();
  const today = dayOf(now.getTime());
  const price = market.priceAt(symbol, now) ?? 0;
  const shares =
    (Number(facts.shares) * 1e6 * market.unitsSince(symbol, TABLE_DAY)) /
    market.unitsSince(symbol, today);
  // Reports and opinions are always a little behind the price.
  const reported = now.getTime() - REPORT_AGE_MS;
  const earlier = priceOf(market, instrument, currency, reported, now.getTime())?.value ?? price;
  const earnings = Number(facts.earnings_ratio) ? earlier / Number(facts.earnings_ratio) : null;
  const revenue = Number(facts.revenue) * 1e9;
  const country = countries.get(facts.country);
  const shown = args.currency && isCurrency(args.currency) ? args.currency : currency;

  return {
    ...readOpinions(symbol, earlier),
    asset_class: args.is_v2_analytics_enabled ? 'EQUITY' : 'equity',
    beta: Math.round(Number(facts.swing) * 500) / 100,
    country: country?.code3,
    currency,
    description: facts.about,
    dividend_yield_ttm: trailingYield(instrument, services, price),
    dividends: (wanted: DividendArgs) => listDividends(instrument, wanted, services),
    earnings_per_share: earnings && earnings * market.rate(currency, shown, now),
    ebitda: earnings ? earnings * shares * 1.5 : revenue / 10,
    free_cashflow: earnings ? earnings * shares * 0.9 : revenue / 20,
    free_float: shares * (0.75 + (seedOf(symbol) % 25) / 100),
    holdings: [],
    home_exchange_currency: currency,
    industry: facts.industry,
    invest_regions: [{ percentage: 100, region: country?.region }],
    market_capitalization: shares * price,
    number_employees: Number(facts.employees),
    price_earnings_ratio: earnings && price / earnings,
    region: country?.region,
    revenue,
    sector: facts.sector,
    shares_outstanding: shares,
  };
};

/** What analysts recommend; a few companies are followed by none. */
function readOpinions(symbol: string, price: number) {
  const seed = seedOf(symbol);
  const [buy = 0, hold = 0, sell = 0, strong_buy = 0, strong_sell = 0] =
    seed % 12 ? [5 + (seed % 17), 3 + (seed % 13), seed % 4, 2 + (seed % 11), seed % 2] : [];
  const mood = 1 + (buy + strong_buy - 2 * (sell + strong_sell)) / 200;
  const target_price = buy ? Math.round(price * mood * 100) / 100 : NO_TARGET_PRICE;
  return { buy, hold, sell, strong_buy, strong_sell, target_price };
}
