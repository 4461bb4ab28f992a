import { accountsFromVersion1 } from '../accounts/version-1.ts';
import { portfoliosFromVersion1 } from '../portfolios/version-1.ts';
import { STATE_VERSION, type State } from './state.ts';

type Saved = Record<string, unknown> & { version: number };
type Steps = Record<number, (saved: Saved) => Saved>;

/** Each step lifts the version it is filed under by one. */
const STEPS: Steps = {
  1: (saved) => ({
    ...saved,
    ...accountsFromVersion1(saved),
    ...portfoliosFromVersion1(saved),
    uploads: [],
  }),
};

/** The saved text as today's state, or the reason why it can't be used. */
export function readSaved(text: string, steps = STEPS): State | string {
  const parsed = parse(text);
  return parsed ? migrate(parsed, steps) : 'is damaged';
}

function migrate(saved: Saved, steps: Steps): State | string {
  if (saved.version > STATE_VERSION) {
    return 'comes from a newer version';
  }
  if (saved.version < STATE_VERSION) {
    const step = steps[saved.version];
    if (!step) {
      return 'comes from a version that is too old';
    }
    return hasLists(saved)
      ? migrate({ ...step(saved), version: saved.version + 1 }, steps)
      : 'is damaged';
  }
  return hasLists(saved) ? (saved as unknown as State) : 'is damaged';
}

/** Those that every version has had. */
function hasLists({ accounts, mails, portfolios, sessions }: Saved): boolean {
  return [accounts, mails, portfolios, sessions].every(Array.isArray);
}

function parse(text: string): Saved | undefined {
  try {
    const saved = JSON.parse(text);
    return Number.isInteger(saved?.version) ? saved : undefined;
  } catch {
    return undefined;
  }
}
