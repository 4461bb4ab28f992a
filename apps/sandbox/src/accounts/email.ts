import type { State } from '../state/state.ts';
import type { Account } from './account.ts';

const LONGEST = 254;

/** Upper and lower case letters make no difference in addresses. */
export function cleanEmail(text: string): string {
  return text.trim().toLowerCase();
}

export function findByEmail({ accounts }: State, email: string) {
  return accounts.find((account) => account.email === email);
}

/** The reason why an address can't be used; undefined if it can. */
export function findEmailFault(state: State, email: string): string | undefined {
  if (!/^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(email) || email.length > LONGEST) {
    return 'This is no e-mail address.';
  }
  return findByEmail(state, email)?.email_confirmed ? 'This address is in use.' : undefined;
}

/**
 * Gives the address to the account. Deletes other accounts that were registered with it and never
 * confirmed it.
 */
export function claimEmail(state: State, account: Account, email: string) {
  const others = state.accounts.filter((other) => other !== account && other.email !== email);
  state.accounts = [...others, account];
  account.email = email;
}
