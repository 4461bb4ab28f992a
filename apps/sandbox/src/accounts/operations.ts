import { fail } from '../api/errors.ts';
import type { Subject } from '../api/subject.ts';
import { LOCALE } from './account.ts';
import { passwordMatches } from './passwords.ts';
import { closeSession, openSession } from './sessions.ts';

interface Credentials {
  email: string;
  password: string;
}

export const accounts: Subject = {
  open: {
    getLocale: () => LOCALE,
    async getToken({ payload }: { payload: Credentials }, services) {
      const address = payload.email.trim().toLowerCase();
      const account = services.store.state.accounts.find(({ email }) => email === address);
      const matches = await passwordMatches(payload.password, account);
      if (!account || !matches) {
        return fail(400, 'Wrong e-mail address or password.');
      }
      if (!account.email_confirmed) {
        return fail(400, 'Please open the link in the mail that confirms your address.', {
          email: 'not_confirmed',
        });
      }
      return { token: openSession(services, account) };
    },
  },
  signedIn: {
    logout(_, services) {
      closeSession(services, services.session);
      return { success: true };
    },
  },
};
