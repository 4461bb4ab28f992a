/*
 * Loads the tables of countries and baskets once, on import, and turns a basket into the
 * breakdowns of a fund or an index. The shares by country are also the source of those by currency
 * and by region, so the three agree. An unknown key gives empty lists of holdings, countries and
 * sectors instead of an error.
 */
import { readPairs, readTable } from '../../market/tables.ts';

export const countries = new Map(readTable('countries').map((row) => [row.code, row]));
const baskets = new Map(readTable('baskets').map((row) => [row.key, row]));

/**
 * The names of asset classes in the tables, on pages of instruments, and in breakdowns of
 * portfolios.
 */
const ASSET_CLASSES: Record<string, [page: string, breakdown: string]> = {
  bonds: ['bonds', 'FIXED_INCOME'],
  equity: ['equity', 'EQUITY'],
  mixed: ['other', 'MIXEDMULTI'],
};

/** The contents of a fund or an index, in percent. */
export function openBasket(key = '') {
  // The column `countries` stays inside `rest`, because as a variable it would hide the map of the
  // same name.
  const { asset_class = '', holdings, members, region, sectors, ...rest } = baskets.get(key) ?? {};
  const invested = readShares(rest.countries).map(([code, value]) => {
    const country = countries.get(code) ?? {};
    return { code: country.code3, country, name: country.name, value };
  });
  const [page, breakdown] = ASSET_CLASSES[asset_class] ?? [];
  return {
    asset_class: { breakdown, page },
    assets: ranked([[page ?? '', 100]]),
    currencies: sumBy(invested, ({ country }) => country.currency).map(([code, value]) => ({
      code,
      name: code,
      value,
    })),
    holdings: readShares(holdings).map(([name, value]) => ({ name, value })),
    invest_countries: invested,
    invest_regions: sumBy(invested, ({ country }) => country.region).map(([name, percentage]) => ({
      percentage,
      region: name,
    })),
    region,
    sectors: ranked(readShares(sectors)),
    total_holdings: Number(members) || null,
  };
}

/** The largest first. */
function readShares(cell = '') {
  return readPairs(cell).sort(([, one], [, other]) => other - one);
}

/**
 * Ranks count from 1 in the given order, so the shares must already be sorted.
 */
function ranked(shares: [name: string, value: number][]) {
  return shares.map(([name, value], index) => ({ name, rank: index + 1, value }));
}

/**
 * Items without a group are added up under `other`. Shares of 30 and 20 in EUR and 40 in USD
 * become EUR 50, then USD 40.
 */
function sumBy<Item extends { value: number }>(
  items: Item[],
  groupOf: (item: Item) => string | undefined,
): [group: string, value: number][] {
  const sums = new Map<string, number>();
  for (const item of items) {
    const group = groupOf(item) ?? 'other';
    sums.set(group, (sums.get(group) ?? 0) + item.value);
  }
  return [...sums].sort(([, one], [, other]) => other - one);
}
