import type { Account } from '../accounts/account.ts';

export type SeedAccount = Pick<Account, 'email' | 'first_name' | 'last_name'> &
  Partial<Account> & {
    /** What the account shows; undefined if it can't be used for signing in. */
    purpose: string | undefined;
  };
