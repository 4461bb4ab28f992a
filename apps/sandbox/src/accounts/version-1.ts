import { type Account, createAccount, createProfile, type Session } from './account.ts';

type OldAccount = Omit<Account, 'onboarding'> & { onboarding: string; username: string };

/** In version 1, accounts had a user name instead of a profile, and sessions had no end. */
export function accountsFromVersion1(saved: Record<string, unknown>) {
  const accounts = saved.accounts as OldAccount[];
  const sessions = saved.sessions as Session[];
  return {
    accounts: accounts.map(({ onboarding: status, username, ...account }) =>
      createAccount(account.email, new Date(account.created), {
        ...account,
        email_confirmed: true,
        onboarding: { goal: null, status },
        profile: createProfile({ username }),
      }),
    ),
    sessions: sessions.map((session) => ({ ...session, used: session.created })),
  };
}
