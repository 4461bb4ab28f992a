import type { Facts, Instrument } from './instrument.ts';
import { readPairs, readTable } from './tables.ts';

const TABLES = ['stocks', 'funds', 'cryptos', 'others', 'bonds'];

/** All instruments of the tables, the best known of each kind first, without dividends. */
export function readInstruments(): (Instrument & { facts: Facts })[] {
  return TABLES.flatMap(readTable).map((facts) => {
    const { category = '', currency = '', name = '', short_name = '', symbol = '' } = facts;
    return {
      symbol,
      category,
      currency,
      dividends: [],
      facts,
      name,
      short_name,
      splits: readPairs(facts.splits).map(([start_date, ratio]) => ({ start_date, ratio })),
      ticker: facts.ticker ?? '',
    };
  });
}
