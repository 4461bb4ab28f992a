import { createAccount } from '../accounts/account.ts';
import { claimEmail, findByEmail } from '../accounts/email.ts';
import { readLanguage, readReferral } from '../accounts/registration.ts';
import { openSession } from '../accounts/sessions.ts';
import { fail } from '../api/errors.ts';
import type { Subject } from '../api/subject.ts';
import type { ProviderTokens } from './tokens.ts';

interface SocialLogin {
  payload: { access_token?: string | null };
  provider: string;
}

export function createProviderSubject(tokens: ProviderTokens): Subject {
  return {
    open: {
      socialLogin({ payload, provider }: SocialLogin, context) {
        const person = tokens.find(provider, payload.access_token ?? '');
        if (!person) {
          return fail(400, 'The token of the provider is invalid or too old.');
        }
        const { clock, store } = context;
        const { email, first_name, last_name } = person;
        const connection = { provider, subject: email };
        const connected = store.state.accounts.find(({ connections }) =>
          connections.some((other) => other.provider === provider && other.subject === email),
        );
        if (connected) {
          return { is_new_user: false, key: openSession(context, connected) };
        }
        // The provider has confirmed the address, so the user is signed in to the account with the
        // same confirmed address, if there is one.
        const known = findByEmail(store.state, email);
        const isKnown = known?.email_confirmed === true;
        const account = isKnown
          ? known
          : createAccount(email, clock.now(), {
              email_confirmed: true,
              first_name,
              language: readLanguage(context),
              last_name,
              referral: readReferral(context),
            });
        store.change((state) => {
          claimEmail(state, account, email);
          account.connections.push(connection);
        });
        return { is_new_user: !isKnown, key: openSession(context, account) };
      },
    },
    signedIn: {
      getSocialConnections: (_, { account }) => ({ count: account.connections.length }),
    },
  };
}
