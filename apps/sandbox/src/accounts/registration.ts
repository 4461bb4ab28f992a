import { refuse } from '../api/input.ts';
import type { ApiContext, Subject } from '../api/subject.ts';
import { createAccount } from './account.ts';
import { claimEmail, cleanEmail, findEmailFault } from './email.ts';
import { checkLink, type LinkProof, sendLink } from './mailed-links.ts';
import { findWeaknesses, hashPassword } from './passwords.ts';
import { adoptTimeZone, openSession } from './sessions.ts';

interface Registration {
  email: string;
  password: string;
  referral?: string | null;
}

export const registration: Subject = {
  open: {
    registerUser({ payload }: { payload: Registration }, context) {
      const { clock, store } = context;
      const email = cleanEmail(payload.email);
      refuse({
        email: findEmailFault(store.state, email),
        password: findWeaknesses(payload.password, email),
      });
      const account = createAccount(email, clock.now(), {
        language: readLanguage(context),
        password: hashPassword(payload.password),
        referral: payload.referral || readReferral(context),
      });
      // The request that confirms the address contains no time zone.
      adoptTimeZone(account, context.headers);
      store.change((state) => claimEmail(state, account, email));
      sendLink(context, account, 'VERIFICATION');
      return account;
    },
    verifyRegistration({ payload }: { payload: LinkProof }, context) {
      const { account } = checkLink(context, 'VERIFICATION', payload);
      context.store.change(() => {
        account.email_confirmed = true;
        account.links = {};
      });
      return { detail: 'Your address is confirmed.', token: openSession(context, account) };
    },
  },
};

/** The language of the application, from the headers of the request. */
export function readLanguage({ headers }: ApiContext): string {
  return headers.get('accept-language')?.match(/^[a-z]{2}\b/)?.[0] ?? 'en';
}

export function readReferral({ headers }: ApiContext): string | null {
  return headers.get('referralcode')?.slice(0, 100) || null;
}
