import type { Instrument } from '../market/instrument.ts';
import type { Market } from '../market/market.ts';
import type { Services } from '../services.ts';
import type { Transaction } from './portfolio.ts';

/** The categories of custom instruments. */
const OWN_CATEGORIES = [
  'art',
  'cars',
  'cash',
  'collectable',
  'commodity',
  'custom',
  'estate',
  'insurance',
  'jewelery',
  'nft',
  'p2p',
  'startup',
];
const OWN_SYMBOL = new RegExp(`^_CUSTOM_(${OWN_CATEGORIES.join('|')})_\\d{1,10}$`);

/** Cached by the list of transactions. The newest name and the first currency are used. */
const described = new WeakMap<readonly Transaction[], Map<string, Instrument>>();

export function isOwnAsset(symbol: string): boolean {
  return OWN_SYMBOL.test(symbol);
}

/** The market with the member's custom instruments. */
export function marketOf(owner: string, { market, store }: Services): Market {
  return {
    ...market,
    find(symbol) {
      const instrument = market.find(symbol);
      const portfolio = instrument
        ? undefined
        : store.state.portfolios.find(
            (other) => other.owner === owner && assetsOf(other.transactions).has(symbol),
          );
      return instrument ?? (portfolio && assetsOf(portfolio.transactions).get(symbol));
    },
  };
}

function assetsOf(transactions: readonly Transaction[]): Map<string, Instrument> {
  const known = described.get(transactions) ?? new Map<string, Instrument>();
  if (!described.has(transactions)) {
    for (const { isin, price_currency, security_name } of transactions) {
      known.set(isin, {
        symbol: isin,
        category: OWN_SYMBOL.exec(isin)?.[1] ?? 'other',
        currency: known.get(isin)?.currency ?? price_currency,
        dividends: [],
        name: security_name,
        short_name: security_name,
        splits: [],
        ticker: '',
      });
    }
    described.set(transactions, known);
  }
  return known;
}
