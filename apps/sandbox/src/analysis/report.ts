import { CRYPTO, type Holding, OTHER, PROPERTY, type readHoldings } from './holdings.ts';

type Contents = ReturnType<typeof readHoldings>;
type Shares = { name: string; value: number }[];

/** How volatile each category is. All others are about half as volatile as shares. */
const SWINGS: Record<string, number> = {
  bond: 0.15,
  cash: 0,
  crypto: 1,
  derivative: 1,
  etf: 0.35,
  mutual_fund: 0.35,
  nft: 1,
  savings: 0,
  startup: 0.9,
  stock: 0.5,
};
const USUAL_SWING = 0.25;
/** With this share of fees, a portfolio gets the lowest mark. */
const HIGHEST_FEES = 0.03;
const MOST_OF_ONE = 0.25;
const MOST_OF_A_COUNTRY = 0.6;
const MOST_OF_SWINGING = 0.2;
const MOST_FEES = 0.01;

const NAMES: Record<string, string> = { etf: 'ETF', nft: 'NFT', p2p: 'P2P' };

/**
 * Analyses a portfolio by its figures, for a member with this currency. A higher mark is better; a
 * portfolio without value gets the lowest ones.
 */
export function writeReport({ costs, holdings, invested }: Contents, currency: string) {
  const total = addValues(holdings);
  const isWorthless = total === 0;
  const mark = (part: number) => (isWorthless ? 0 : toMark(part));
  const assets = addUp(holdings, ({ category }) => [[nameOf(category), 1]]);
  const countries = addUp(holdings, (holding) => holding.countries);
  const currencies = addUp(holdings, (holding) => holding.currencies);
  const sectors = addUp(holdings, (holding) => holding.sectors);
  const single = holdings.map(({ name, value }) => ({ name, value })).sort(byValue);

  const partOf = (shares: Shares, isMeant: (name: string) => boolean) =>
    addValues(shares.filter(({ name }) => isMeant(name))) / total;
  const swinging = partOf(assets, (name) => [CRYPTO, 'Derivative', 'NFT'].includes(name));
  const factors = [
    {
      category: 'Exchange rates',
      part: partOf(currencies, (name) => name !== currency),
      text: `is in other currencies than ${currency}, and moves with their rates`,
    },
    {
      category: 'Interest rates',
      part: partOf(sectors, (name) => name === 'Financials' || name === PROPERTY),
      text: 'is in banks, insurers and property, which feel a change of interest rates first',
    },
    {
      category: 'Economic growth',
      part: partOf(sectors, (name) => /Cyclicals|Industrials|Materials|Technology/.test(name)),
      text: 'is in sectors that earn less when the economy slows down',
    },
  ];
  const fees = costs / (invested || 1);
  const scores = {
    allocation: mark(1 - average([assets, countries, currencies, sectors, single].map(crowding))),
    fees: mark(1 - fees / HIGHEST_FEES),
    macro: mark(1 - average(factors.map(({ part }) => part))),
    risk: mark(
      1 -
        addValues(
          holdings.map(({ category, value }) => ({
            value: value * (SWINGS[category] ?? USUAL_SWING),
          })),
        ) /
          total,
    ),
  };

  const [largest, country] = [single[0], countries.find(({ name }) => name !== OTHER)];
  const advice: [isDue: boolean, category: string, recommendation: string][] = [
    [
      isWorthless,
      'Diversification',
      'Nothing in your portfolio has a value yet. Check its transactions, or add what you own.',
    ],
    [
      Number(largest?.value) / total > MOST_OF_ONE,
      'Diversification',
      `${largest?.name} makes up ${percent(Number(largest?.value) / total)} of your portfolio. Further purchases of something else would spread the risk.`,
    ],
    [
      Number(country?.value) / total > MOST_OF_A_COUNTRY,
      'Diversification',
      `${percent(Number(country?.value) / total)} of your money is in one country, ${country?.name}. Funds of other regions would balance it.`,
    ],
    [
      swinging > MOST_OF_SWINGING,
      'Risk',
      `${percent(swinging)} of your portfolio can lose much of its value within days. Hold only as much of it as you can do without.`,
    ],
    [
      fees > MOST_FEES,
      'Fees',
      `Trading has cost you ${percent(fees)} of what you invested. Fewer and larger orders are cheaper.`,
    ],
  ];

  return {
    allocation: {
      assets: assets.map(toRounded),
      countries: countries.map(toCoded),
      currencies: currencies.map(toCoded),
      score: scores.allocation,
      sectors: sectors.map(toRounded),
    },
    fees: { fee_amount: toCents(costs), score: scores.fees },
    macro_economic_factors: {
      categories: (isWorthless ? [] : factors).map(({ category, part, text }) => ({
        category,
        explanation: `${percent(part)} of your portfolio ${text}.`,
      })),
      score: scores.macro,
    },
    overview: { normal_distribution: null, score: Math.round(average(Object.values(scores)) * 10) },
    recommendations: advice
      .filter(([isDue]) => isDue)
      .map(([, category, recommendation]) => ({ category, recommendation })),
    risk: {
      instruments_category: assets.map(({ name }) => ({
        count: holdings.filter(({ category }) => nameOf(category) === name).length,
        name,
      })),
      score: scores.risk,
    },
  };
}

export type Report = ReturnType<typeof writeReport>;

/** Adds up the values by name, and sorts them from the largest to the smallest. */
function addUp(holdings: Holding[], partsOf: (holding: Holding) => [string, number][]): Shares {
  const sums = new Map<string, number>();
  for (const holding of holdings) {
    for (const [name, part] of partsOf(holding)) {
      sums.set(name, (sums.get(name) ?? 0) + holding.value * part);
    }
  }
  return Array.from(sums, ([name, value]) => ({ name, value })).sort(byValue);
}

/** The concentration: 0 for many equal parts, 1 for a single one. */
function crowding(shares: Shares): number {
  const total = addValues(shares);
  return shares.reduce((sum, { value }) => sum + (value / total) ** 2, 0);
}

function nameOf(category: string): string {
  return NAMES[category] ?? category[0]?.toUpperCase() + category.slice(1).replace('_', ' ');
}

function addValues(shares: { value: number }[]): number {
  return shares.reduce((sum, { value }) => sum + value, 0);
}

function average(numbers: number[]): number {
  return numbers.reduce((sum, number) => sum + number, 0) / numbers.length;
}

/** From 0 to 10, with one decimal. */
function toMark(part: number): number {
  return Math.round(Math.min(Math.max(part, 0), 1) * 100) / 10;
}

const toCents = (amount: number) => Math.round(amount * 100) / 100;
const percent = (part: number) => `${Math.round(part * 100)} %`;
const toRounded = ({ name, value }: Shares[number]) => ({ name, value: toCents(value) });
const toCoded = ({ name, value }: Shares[number]) => ({ code: name, value: toCents(value) });
const byValue = (one: { value: number }, other: { value: number }) => other.value - one.value;
