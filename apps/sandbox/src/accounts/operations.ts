import { fail } from '../api/errors.ts';
import type { Subject } from '../api/subject.ts';
import type { Account } from '../state/state.ts';
import { passwordMatches } from './passwords.ts';
import { closeSession, openSession } from './sessions.ts';

interface Credentials {
  email?: string | null;
  password: string;
  username?: string | null;
}

const countryNames = new Intl.DisplayNames('en', { type: 'region' });

export const accounts: Subject = {
  open: {
    async getToken({ payload }: { payload: Credentials }, services) {
      const name = (payload.username || payload.email || '').trim().toLowerCase();
      const account = services.store.state.accounts.find(
        ({ email, username }) => email === name || username === name,
      );
      const matches = await passwordMatches(payload.password, account?.password);
      if (!account || !matches) {
        return fail(400, 'Wrong e-mail address or password.');
      }
      return { token: openSession(services, account) };
    },
  },
  signedIn: {
    getOnboarding: (_, { account }) => ({ status: account.onboarding }),
    logout(_, services) {
      closeSession(services, services.session);
      return { success: true };
    },
    me: (_, { account }) => account,
  },
  types: {
    User: {
      country: ({ country }: Account) => ({ code: country, name: countryNames.of(country) }),
      name: ({ first_name, last_name }: Account) => `${first_name} ${last_name}`.trim(),
    },
  },
};
