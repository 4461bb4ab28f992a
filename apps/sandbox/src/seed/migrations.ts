import { createAccount } from '../accounts/account.ts';
import { accountsFromVersion1 } from '../accounts/version-1.ts';
import { portfoliosFromVersion1 } from '../portfolios/version-1.ts';
import { accountsOf } from '../state/belongings.ts';
import type { Reading } from '../state/file.ts';
import { UnusableData } from '../state/folder.ts';
import type { State } from '../state/state.ts';
import { welcomeCommunity } from './version-2.ts';

/** The version in which data are written today. */
export const STATE_VERSION = 4;

type Saved = Record<string, unknown> & { version: number };
type Steps = Record<number, (saved: Saved, seed: State) => Saved>;

/** Each step lifts the version it is filed under by one. */
const STEPS: Steps = {
  1: (saved) => ({
    ...saved,
    ...accountsFromVersion1(saved),
    ...portfoliosFromVersion1(saved),
  }),
  2: welcomeCommunity,
  // Only changes are written in another way, which version 3 can't read.
  3: (saved) => saved,
};

/** Reads the saved text as today's state, whatever version has written it. */
export function readSaved(text: string, seed: () => State, steps = STEPS): Reading {
  const parsed = parse(text);
  const fresh = seed();
  const saved = parsed ? migrate(parsed, fresh, steps) : 'is damaged';
  return typeof saved === 'string'
    ? saved
    : { isOlder: parsed?.version !== STATE_VERSION, state: complete(saved, fresh) };
}

function migrate(saved: Saved, seed: State, steps: Steps): Saved | string {
  if (saved.version > STATE_VERSION) {
    // Whatever this version made of it, the newer one would lose.
    throw new UnusableData('comes from a newer version of Korvane. Start that one');
  }
  if (saved.version < STATE_VERSION) {
    const step = steps[saved.version];
    if (!step) {
      return 'comes from a version that is too old';
    }
    return hasLists(saved)
      ? migrate({ ...step(saved, seed), version: saved.version + 1 }, seed, steps)
      : 'is damaged';
  }
  return hasLists(saved) ? saved : 'is damaged';
}

/** Those that every version has had. */
function hasLists({ accounts, mails, portfolios, sessions }: Saved): boolean {
  return [accounts, mails, portfolios, sessions].every(Array.isArray);
}

/** Lists that are newer than the saved data begin as in a new sandbox, for whoever is still there. */
function complete(saved: Saved, seed: State): State {
  const accounts = (saved.accounts as State['accounts']).map((account) =>
    createAccount(account.email, new Date(account.created), account),
  );
  const known = new Set<unknown>(accounts.map(({ id }) => id));
  const isOrphan = (item: object) => accountsOf(item).some((id) => !known.has(id));
  const begun = Object.entries(seed).map(([name, list]) => [
    name,
    Array.isArray(list) ? list.filter((item) => !isOrphan(item)) : list,
  ]);
  return { ...Object.fromEntries(begun), ...saved, accounts };
}

function parse(text: string): Saved | undefined {
  try {
    const saved = JSON.parse(text);
    return Number.isInteger(saved?.version) ? saved : undefined;
  } catch {
    return undefined;
  }
}
