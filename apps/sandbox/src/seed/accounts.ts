import type { Account } from '../state/state.ts';

export const SEED_PASSWORD = 'Invest2026!';

type Profile = Pick<Account, 'email' | 'first_name' | 'last_name' | 'username'> &
  Partial<Pick<Account, 'onboarding'>>;

/** The accounts to sign in with, and what each is good for. */
export const seedAccounts: (Profile & { purpose: string })[] = [
  {
    email: 'demo@example.com',
    first_name: 'Clara',
    last_name: 'Brandt',
    username: 'clara.brandt',
    purpose: 'two portfolios with three years of transactions',
  },
  {
    email: 'new@example.com',
    first_name: 'Jonas',
    last_name: 'Keller',
    username: 'jonas.keller',
    purpose: 'only the sample portfolio',
  },
  {
    email: 'fresh@example.com',
    first_name: 'Mira',
    last_name: 'Novak',
    username: 'mira.novak',
    onboarding: 'PICK_INTERESTS',
    purpose: 'in the middle of the onboarding',
  },
  {
    email: 'private@example.com',
    first_name: 'Henrik',
    last_name: 'Lund',
    username: 'henrik.lund',
    purpose: 'keeps to himself',
  },
  {
    email: 'moderator@example.com',
    first_name: 'Sofia',
    last_name: 'Marino',
    username: 'sofia.marino',
    purpose: 'looks after the discussions',
  },
];
