import { createAccount } from '../accounts/account.ts';
import { accountsFromVersion1 } from '../accounts/version-1.ts';
import { portfoliosFromVersion1 } from '../portfolios/version-1.ts';
import { accountsOf } from '../state/belongings.ts';
import type { StateReading } from '../state/file.ts';
import { UnusableData } from '../state/folder.ts';
import type { State } from '../state/state.ts';
import { welcomeCommunity } from './version-2.ts';

/** The current version of the stored data. */
export const STATE_VERSION = 4;

type Saved = Record<string, unknown> & { version: number };
type Steps = Record<number, (saved: Saved, seed: State) => Saved>;

/** Each step converts data of its version to the next one. */
const STEPS: Steps = {
  1: (saved) => ({
    ...saved,
    ...accountsFromVersion1(saved),
    ...portfoliosFromVersion1(saved),
  }),
  2: welcomeCommunity,
  // Only the format of the changes is different, which version 3 can't read.
  3: (saved) => saved,
};

/** Reads stored data of any version and converts them to the current state. */
export function readSaved(text: string, seed: () => State, steps = STEPS): StateReading {
  const parsed = parse(text);
  const fresh = seed();
  const saved = parsed ? migrate(parsed, fresh, steps) : 'is damaged';
  return typeof saved === 'string'
    ? saved
    : { isOlder: parsed?.version !== STATE_VERSION, state: complete(saved, fresh) };
}

function migrate(saved: Saved, seed: State, steps: Steps): Saved | string {
  if (saved.version > STATE_VERSION) {
    // This version would lose data of the newer one.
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

/** Whether the lists exist that every version has. */
function hasLists({ accounts, mails, portfolios, sessions }: Saved): boolean {
  return [accounts, mails, portfolios, sessions].every(Array.isArray);
}

/** Lists that the stored data lack are taken from the seed, without items of deleted accounts. */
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
