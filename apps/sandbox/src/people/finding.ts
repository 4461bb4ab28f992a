import type { Account } from '../accounts/account.ts';
import { fail } from '../api/errors.ts';
import type { State } from '../state/state.ts';
import { isShown } from './relations.ts';

/** Profile ids have another range than account ids, so that a mix-up causes an error. */
const FIRST_PROFILE_ID = 10 ** 9;

export function profileIdOf({ id }: Pick<Account, 'id'>): number {
  return FIRST_PROFILE_ID + Number(id);
}

export function findByUsername({ accounts }: State, username: string) {
  const name = username.toLowerCase();
  return accounts.find(({ profile }) => profile?.username.toLowerCase() === name);
}

/** A visible member, by the id of the profile. */
export function findMember({ accounts }: State, id: number): Account {
  return (
    accounts.find((account) => isShown(account) && profileIdOf(account) === id) ??
    fail(404, 'There is no such member.')
  );
}
