import type { SignedIn } from './subject.ts';

/** What came of each member's changes, by the key under which they were sent. */
const made = new WeakMap<SignedIn['account'], Map<string, unknown>>();

/**
 * Makes a change once, however often it comes with the same header `Idempotency-Key`: whoever didn't
 * hear that it was made sends it again, and gets the same answer.
 */
export function makeOnce(name: string, { account, headers }: SignedIn, make: () => unknown) {
  const key = headers.get('idempotency-key');
  if (!key) {
    return make();
  }
  const known = made.get(account) ?? new Map<string, unknown>();
  made.set(account, known);
  const change = `${name} ${key}`;
  if (!known.has(change)) {
    const result = make();
    known.set(change, result);
    // What was refused may be tried again.
    Promise.resolve(result).catch(() => known.delete(change));
  }
  return known.get(change);
}
