import type { Account } from '../accounts/account.ts';
import type { ApiContext } from '../api/subject.ts';
import { readPortfolio } from '../figures/positions.ts';
import { countries } from '../instruments/fundamentals/baskets.ts';
import { readFundamentals } from '../instruments/fundamentals/fundamentals.ts';
import { marketOf } from '../portfolios/assets.ts';
import type { Portfolio } from '../portfolios/portfolio.ts';
import { tell } from '../portfolios/views.ts';

/** The application writes a dollar sign before every value of an analysis. */
const CURRENCY = 'USD';

export interface Holding {
  category: string;
  name: string;
  value: number;
  /** The shares of countries, sectors and other groups. Each list adds up to 1. */
  countries: Parts;
  currencies: Parts;
  sectors: Parts;
}

type Parts = [name: string, part: number][];

/** The fields of different kinds of instruments that contain their breakdowns. */
interface Facts {
  currencies?: { code?: string; value: number }[];
  invest_countries?: { code?: string; value: number }[];
  sector?: string;
  sectors?: { name: string; value: number }[];
}

export const OTHER = 'Other';
export const CRYPTO = 'Crypto';
export const PROPERTY = 'Real Estate';

/** The holdings, the sum of all purchases, and their costs. */
export function readHoldings(owner: Account, portfolios: Portfolio[], context: ApiContext) {
  const figures = tell({ owner, portfolios }, CURRENCY, context, readPortfolio);
  const market = marketOf(owner.id, context);
  const holdings = figures.positions
    .filter(({ units }) => units > 0)
    .map((position): Holding => {
      const instrument = market.find(position.isin);
      const facts: Facts = instrument
        ? readFundamentals(instrument, { is_v2_analytics_enabled: true }, context)
        : {};
      const country = countries.get(instrument?.facts?.country)?.code3;
      const currency = instrument?.category === 'crypto' ? CRYPTO : position.original_currency;
      // Custom real estate belongs to the same sector as companies that let houses.
      const sector = instrument?.category === 'estate' ? PROPERTY : facts.sector;
      return {
        category: instrument?.category ?? 'other',
        countries: split(facts.invest_countries, 'code', country),
        currencies: split(facts.currencies, 'code', currency),
        name: instrument?.short_name || instrument?.name || position.isin,
        sectors: split(facts.sectors, 'name', sector),
        value: position.units * position.lastValue.value,
      };
    })
    .filter(({ value }) => value > 0);
  const invested = figures.positions.reduce(
    (sum, position) => sum + position.capital_invested + position.realized_gain_purchase_price,
    0,
  );
  return { costs: figures.costs, holdings, invested };
}

/** The rest of an incomplete list belongs to "other". */
function split<Field extends string>(
  list: ({ value: number } & { [Name in Field]?: string })[] | undefined,
  field: Field,
  whole = OTHER,
): Parts {
  if (!list?.length) {
    return [[whole, 1]];
  }
  const parts = list.map((item): Parts[number] => [item[field] || OTHER, item.value / 100]);
  const rest = 1 - parts.reduce((sum, [, part]) => sum + part, 0);
  return rest > 1e-9 ? [...parts, [OTHER, rest]] : parts;
}
