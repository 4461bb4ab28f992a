import type { SignedIn } from './subject.ts';

/** The results of each member's changes, by idempotency key. */
const made = new WeakMap<SignedIn['account'], Map<string, unknown>>();

/**
 * Executes a change once for each header `Idempotency-Key`. A client that got no answer sends the
 * request again and gets the same result.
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
    // Failed requests can be repeated.
    Promise.resolve(result).catch(() => known.delete(change));
  }
  return known.get(change);
}
