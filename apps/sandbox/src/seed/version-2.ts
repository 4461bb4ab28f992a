import type { State } from '../state/state.ts';
import { communityAccounts } from './community.ts';

type Lists = Record<string, unknown> & { version: number };

/** Version 2 had no community. Existing members keep their addresses and names when it is added. */
export function welcomeCommunity(saved: Lists, { accounts, portfolios, shares }: State): Lists {
  const {
    blocks: _,
    follows: __,
    ...kept
  } = saved as Lists & Pick<State, 'accounts' | 'portfolios'> & Partial<Pick<State, 'shares'>>;
  const taken = new Set(
    kept.accounts.flatMap(({ email, id, profile }) => [email, id, profile?.username.toLowerCase()]),
  );
  const emails = new Set(communityAccounts.map(({ email }) => email));
  const added = accounts.filter(
    ({ email, id, profile }) =>
      emails.has(email) &&
      ![email, id, profile?.username.toLowerCase()].some((name) => taken.has(name)),
  );
  const ids = new Set(added.map(({ id }) => id));
  return {
    ...kept,
    accounts: [...kept.accounts, ...added],
    portfolios: [...kept.portfolios, ...portfolios.filter(({ owner }) => ids.has(owner))],
    // The seeded posts link to these.
    shares: [...(kept.shares ?? []), ...shares.filter(({ owner }) => ids.has(owner))],
  };
}
