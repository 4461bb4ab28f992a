/*
 * Joins the contents of the basket that a fund names with the figures from the row of the fund
 * itself.
 */
import { type DividendArgs, listDividends } from '../dividends.ts';
import { openBasket } from './baskets.ts';
import type { FundamentalsReader } from './reader.ts';

export const readFund: FundamentalsReader = (facts, instrument, args, services) => {
  const { asset_class, ...basket } = openBasket(facts.basket);
  return {
    ...basket,
    asset_class: args.is_v2_analytics_enabled ? asset_class.breakdown : asset_class.page,
    currency: instrument.currency,
    description: facts.about,
    // As a function, this is called with the arguments of the GraphQL field, and only if a query
    // selects it.
    dividends: (wanted: DividendArgs) => listDividends(instrument, wanted, services),
    fund_size: Number(facts.size) * 1e6,
    is_distributing: Boolean(facts.dividend),
    issuer: facts.issuer,
    kiid_ongoing_charge: Number(facts.cost),
    replication_method: facts.replication,
  };
};
