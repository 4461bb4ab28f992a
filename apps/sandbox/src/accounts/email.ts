import type { State } from '../state/state.ts';
import type { Account } from './account.ts';

const LONGEST = 254;

/** Addresses are the same whatever their letters' case. */
export function cleanEmail(text: string): string {
  return text.trim().toLowerCase();
}

export function findByEmail({ accounts }: State, email: string) {
  return accounts.find((account) => account.email === email);
}

/** What is wrong with an address that somebody wants to use. */
export function findEmailFault(state: State, email: string): string | undefined {
  if (!/^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(email) || email.length > LONGEST) {
    return 'This is no e-mail address.';
  }
  return findByEmail(state, email)?.email_confirmed ? 'This address is in use.' : undefined;
}

/** Whoever registered the address before without confirming it has no claim to it. */
export function claimEmail(state: State, account: Account, email: string) {
  const others = state.accounts.filter((other) => other !== account && other.email !== email);
  state.accounts = [...others, account];
  account.email = email;
}
