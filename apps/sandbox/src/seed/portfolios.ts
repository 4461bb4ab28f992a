import type { SavingsPlan } from './savings-plan.ts';

interface SeedPortfolio {
  owner: string;
  name: string;
  is_sample?: boolean;
  years: number;
  plans: SavingsPlan[];
}

/** Each plan: security, amount a month in its own currency, day of the month. */
export const seedPortfolios: SeedPortfolio[] = [
  {
    owner: 'demo@example.com',
    name: 'Long-term',
    years: 3,
    plans: [
      ['IE00B4L5Y983', 400, 1],
      ['US0378331005', 120, 3],
      ['US5949181045', 150, 3],
      ['US67066G1040', 80, 8],
      ['DE0007164600', 100, 15],
      ['NL0010273215', 100, 15],
    ],
  },
  {
    owner: 'demo@example.com',
    name: 'Dividends',
    years: 3,
    plans: [
      ['IE00B3RBWM25', 250, 2],
      ['DE0008404005', 120, 10],
      ['US1912161007', 75, 10],
      ['US4781601046', 75, 20],
      ['US7427181091', 75, 20],
      ['CH0038863350', 60, 25],
    ],
  },
  {
    owner: 'new@example.com',
    name: 'Sample portfolio',
    is_sample: true,
    years: 1,
    plans: [
      ['IE00B4L5Y983', 200, 1],
      ['US0378331005', 50, 15],
      ['DE0007236101', 50, 15],
    ],
  },
  {
    owner: 'private@example.com',
    name: 'Retirement',
    years: 2,
    plans: [
      ['IE00B3RBWM25', 300, 1],
      ['DE0008404005', 50, 15],
    ],
  },
  {
    owner: 'moderator@example.com',
    name: 'Technology',
    years: 1,
    plans: [
      ['US5949181045', 100, 5],
      ['DE0007164600', 100, 5],
    ],
  },
];
