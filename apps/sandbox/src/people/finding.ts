import type { Account } from '../accounts/account.ts';
import { fail } from '../api/errors.ts';
import type { State } from '../state/state.ts';
import { isShown } from './relations.ts';

/** Far from those of the accounts: whoever takes one for the other finds out here. */
const FIRST_PROFILE_ID = 10 ** 9;

export function profileIdOf({ id }: Pick<Account, 'id'>): number {
  return FIRST_PROFILE_ID + Number(id);
}

export function findByUsername({ accounts }: State, username: string) {
  const name = username.toLowerCase();
  return accounts.find(({ profile }) => profile?.username.toLowerCase() === name);
}

/** Somebody whom others can find, by the id of the profile. */
export function findMember({ accounts }: State, id: number): Account {
  return (
    accounts.find((account) => isShown(account) && profileIdOf(account) === id) ??
    fail(404, 'There is no such member.')
  );
}
