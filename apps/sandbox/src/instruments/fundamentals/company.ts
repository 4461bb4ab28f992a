import { DAY_MS } from '../../calendar.ts';
import { TABLE_DAY } from '../../market/course.ts';
import { isCurrency } from '../../market/exchange-rates.ts';
import { priceOf } from '../../market/prices.ts';
import { dayOf } from '../../market/trading-hours.ts';
import { seedOf } from '../../market/walk.ts';
import { type DividendArgs, listDividends, trailingYield } from '../dividends.ts';
import { countries } from './baskets.ts';
import type { FundamentalsReader } from './reader.ts';

/** The value that means "no target price". */
const NO_TARGET_PRICE = -99999.99;
const REPORT_AGE_MS = 60 * DAY_MS;

/**
 * The fundamentals of a company. Key figures are computed from its simulated price, so that they
 * agree. Amounts are in the currency of the share, earnings per share in the requested one.
 */
export const readCompany: FundamentalsReader = (facts, instrument, args, services) => {
  const { clock, market } = services;
  const { currency, symbol } = instrument;
  const now = clock.now();
  const today = dayOf(now.getTime());
  const price = market.priceAt(symbol, now) ?? 0;
  const shares =
    (Number(facts.shares) * 1e6 * market.unitsSince(symbol, TABLE_DAY)) /
    market.unitsSince(symbol, today);
  // Reports are older than the current price.
  const reported = now.getTime() - REPORT_AGE_MS;
  const earlier = priceOf(market, instrument, currency, reported, now.getTime())?.value ?? price;
  const earnings = Number(facts.earnings_ratio) ? earlier / Number(facts.earnings_ratio) : null;
  const revenue = Number(facts.revenue) * 1e9;
  const country = countries.get(facts.country);
  const shown = args.currency && isCurrency(args.currency) ? args.currency : currency;

  return {
    ...readOpinions(symbol, market.closeOn(symbol, today - 1) ?? price),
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

/**
 * The recommendations of analysts; a few companies have none. With more buyers, the target price is
 * above the last close, with more sellers below it.
 */
function readOpinions(symbol: string, close: number) {
  const seed = seedOf(symbol);
  const analysts = seed % 12 ? 9 + (seed % 29) : 0;
  // From -0.3, with more sellers than buyers, to 0.9.
  const mood = ((Math.floor(seed / 7) % 13) - 3) / 10;
  const count = (share: number) => Math.round(analysts * Math.max(share, 0));
  const buy = count(0.25 + 0.3 * mood);
  const strong_buy = count(0.1 + 0.3 * mood);
  const sell = count(0.12 - 0.3 * mood);
  const strong_sell = count(0.04 - 0.2 * mood);
  const hold = analysts - buy - strong_buy - sell - strong_sell;
  const lean = (buy + 2 * strong_buy - sell - 2 * strong_sell) / (analysts || 1);
  const target_price = analysts
    ? Math.round(close * (1 + 0.15 * lean) * 100) / 100
    : NO_TARGET_PRICE;
  return { buy, hold, sell, strong_buy, strong_sell, target_price };
}
