import { hashPassword } from '../accounts/passwords.ts';
import { type Account, type Portfolio, STATE_VERSION, type State } from '../state/state.ts';
import { SEED_PASSWORD, seedAccounts } from './accounts.ts';
import { seedPortfolios } from './portfolios.ts';
import { runSavingsPlan } from './savings-plan.ts';
import { stableUuid } from './stable-uuid.ts';

/** Hashing is slow on purpose; tests start and reset many sandboxes. */
let seedPasswordHash: string | undefined;

/** What a new sandbox knows. */
export function createSeed(now: Date): State {
  seedPasswordHash ??= hashPassword(SEED_PASSWORD);
  const password = seedPasswordHash;
  const accounts = seedAccounts.map(
    ({ purpose: _, ...profile }, index): Account => ({
      id: String(index + 1),
      country: 'DE',
      created: new Date(Date.UTC(now.getUTCFullYear() - 3, 0, 15 + index, 18)).toISOString(),
      currency: 'EUR',
      landing: 'DASHBOARD',
      language: 'en',
      multi_accounts: false,
      onboarding: 'COMPLETED',
      password,
      settings: {},
      tags: [],
      tax_rate: null,
      taxes_enabled: false,
      ...profile,
    }),
  );
  const portfolios = seedPortfolios.map(
    ({ owner, name, is_sample = false, years, plans }, index): Portfolio => {
      const uuid = stableUuid(owner, name);
      return {
        id: String(index + 1),
        uuid,
        is_sample,
        name,
        owner: accounts.find(({ email }) => email === owner)?.id ?? '',
        transactions: plans
          .flatMap((plan) => runSavingsPlan(plan, years, now))
          .map((transaction) => ({ ...transaction, uuid: stableUuid(uuid, transaction.uuid) }))
          .sort((one, other) => one.time.localeCompare(other.time)),
        use_for_aggregation: !is_sample,
      };
    },
  );
  return { version: STATE_VERSION, accounts, mails: [], portfolios, sessions: [] };
}
