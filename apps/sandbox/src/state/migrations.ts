import { STATE_VERSION, type State } from './state.ts';

type Saved = Record<string, unknown> & { version: number };
type Steps = Record<number, (saved: Saved) => Saved>;

/** Each step lifts the version it is filed under by one. */
const STEPS: Steps = {};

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
    return step
      ? migrate({ ...step(saved), version: saved.version + 1 }, steps)
      : 'comes from a version that is too old';
  }
  const lists = [saved.accounts, saved.mails, saved.portfolios, saved.sessions];
  return lists.every(Array.isArray) ? (saved as unknown as State) : 'is damaged';
}

function parse(text: string): Saved | undefined {
  try {
    const saved = JSON.parse(text);
    return Number.isInteger(saved?.version) ? saved : undefined;
  } catch {
    return undefined;
  }
}
