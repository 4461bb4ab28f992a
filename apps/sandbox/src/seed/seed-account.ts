import type { Account } from '../accounts/account.ts';

export type SeedAccount = Pick<Account, 'email' | 'first_name' | 'last_name'> &
  Partial<Account> & {
    /** Of an account to sign in with. */
    purpose: string | undefined;
  };
