/*
 * Lists the portfolios of the accounts for signing in, as deeds that are counted back from the
 * present. The members of the community get theirs in the same shape, but computed.
 */
import type { SeededTrade } from '../portfolios/investing.ts';
import type { Possession } from './possessions.ts';

/**
 * The owner is the email of a seeded account, and one owner may have several portfolios.
 * Possessions are optional and stand beside the deeds.
 */
export interface SeedPortfolio {
  owner: string;
  name: string;
  deeds: SeededTrade[];
  possessions?: Possession[];
}

/**
 * The first number of a deed is its age in months, and each list runs from the oldest to the
 * newest. A sale needs an earlier purchase of the same symbol: DE0007236101 is bought at 54 and
 * sold at 41. The last number of a sale is on another scale, 1 or 0.4, while purchases have 800 to
 * 4000.
 */
export const seedPortfolios: SeedPortfolio[] = [
  {
    owner: 'demo@example.com',
    name: 'Long-term',
    deeds: [
      [60, 'saves monthly since', 'IE00B4L5Y983', 400],
      [60, 'buys', 'US0378331005', 2400],
      [57, 'buys', 'US67066G1040', 1500],
      [54, 'buys', 'DE0007236101', 2000],
      [48, 'buys', 'US5949181045', 3000],
      [41, 'sells', 'DE0007236101', 1],
      [41, 'buys', 'DE0007164600', 2500],
      [36, 'saves monthly since', 'BTC', 50],
      [30, 'buys', 'NL0010273215', 1800],
      [19, 'sells', 'US67066G1040', 0.4],
      [18, 'buys', 'DE0001102606', 4000],
      [9, 'buys', 'IE00BKM4GZ66', 1500],
      [4, 'buys', 'US0378331005', 800],
    ],
    possessions: [[50, 'collectable', 'Wrist watch from 1968', 2400, 3100]],
  },
  {
    owner: 'demo@example.com',
    name: 'Dividends',
    deeds: [
      [48, 'saves monthly since', 'IE00B8GKDB10', 250],
      [48, 'buys', 'DE0008404005', 2200],
      [46, 'buys', 'US1912161007', 1500],
      [44, 'buys', 'US4781601046', 1600],
      [40, 'buys', 'CH0038863350', 1400],
      [37, 'buys', 'DE000BASF111', 1200],
      [33, 'buys', 'US7427181091', 1500],
      [28, 'buys', 'US7561091049', 1800],
      [22, 'sells', 'DE000BASF111', 1],
      [22, 'buys', 'DE0008430026', 1500],
      [12, 'buys', 'GB00BP6MXD84', 1300],
    ],
    possessions: [[48, 'cash', 'Savings account', 6000]],
  },
  {
    owner: 'private@example.com',
    name: 'Retirement',
    deeds: [
      [24, 'saves monthly since', 'IE00B3RBWM25', 300],
      [20, 'buys', 'DE0008404005', 1000],
    ],
  },
  {
    owner: 'moderator@example.com',
    name: 'Technology',
    deeds: [
      [14, 'saves monthly since', 'US5949181045', 100],
      [14, 'saves monthly since', 'DE0007164600', 100],
      [10, 'buys', 'NL0010273215', 900],
    ],
  },
];
