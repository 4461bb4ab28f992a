/*
 * Computes the figures of a coin by comparing its market value with those of the whole category,
 * all priced at the same moment.
 */
import { isCurrency } from '../../market/exchange-rates.ts';
import type { FundamentalsReader } from './reader.ts';

export const readCrypto: FundamentalsReader = (
  facts,
  instrument,
  { currency },
  { clock, market },
) => {
  const now = clock.now();
  const values = market.instruments
    .filter(({ category }) => category === 'crypto')
    .map((other) => Number(other.facts?.supply) * (market.priceAt(other.symbol, now) ?? 0));
  // Among values of 50, 30 and 20, the one of 30 has a dominance of 30 and the rank 2. Equal
  // values share a rank.
  const value = Number(facts.supply) * (market.priceAt(instrument.symbol, now) ?? 0);
  const shown = currency && isCurrency(currency) ? currency : instrument.currency;
  return {
    circulating_supply: Number(facts.supply),
    description: facts.about,
    dominance: (value / values.reduce((sum, other) => sum + other, 0)) * 100,
    market_cap: value * market.rate(instrument.currency, shown, now),
    market_cap_currency: shown,
    max_supply: Number(facts.most) || null,
    rank: values.filter((other) => other > value).length + 1,
  };
};
