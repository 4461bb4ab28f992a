/*
 * Chooses by category the function that turns the row of an instrument into its fundamentals. The
 * name of the GraphQL type goes with the result, so that a query can select fields by type.
 */
import type { Instrument } from '../../market/instrument.ts';
import type { Services } from '../../services.ts';
import { countries, openBasket } from './baskets.ts';
import { readBond } from './bond.ts';
import { readCompany } from './company.ts';
import { readCrypto } from './crypto.ts';
import { readFund } from './fund.ts';
import type { FundamentalsArgs, FundamentalsReader } from './reader.ts';

/** The GraphQL type of each category and the function that fills it. */
const READERS: Record<string, [type: string, read: FundamentalsReader]> = {
  bond: ['Bond', readBond],
  crypto: ['Crypto', readCrypto],
  derivative: ['Derivative', () => ({ product_type: 'knock_out', type: 'call' })],
  etf: ['ETF', readFund],
  index: [
    'Index',
    ({ basket, country }) => ({ ...openBasket(basket), country: countries.get(country)?.name }),
  ],
  mutual_fund: ['MutualFund', readFund],
  stock: ['Stock', readCompany],
};

export function readFundamentals(
  instrument: Instrument,
  args: FundamentalsArgs,
  services: Services,
): object {
  // A category without a reader and an instrument without facts both end as `Other`, so a query
  // for fundamentals gets an object with a type name instead of an error.
  const [type, read] = READERS[instrument.category] ?? [];
  return type && read && instrument.facts
    ? { __typename: type, ...read(instrument.facts, instrument, args, services) }
    : { __typename: 'Other' };
}
