import type { Account } from '../accounts/account.ts';

export type SeedAccount = Pick<Account, 'email' | 'first_name' | 'last_name'> &
  Partial<Account> & {
    /** What there is to see with this account, if somebody can sign in with it. */
    purpose: string | undefined;
  };
