import { refuse } from '../api/input.ts';
import type { ApiContext, Subject } from '../api/subject.ts';
import type { Services } from '../services.ts';
import type { Account, Session } from './account.ts';
import { claimEmail, cleanEmail, findByEmail, findEmailFault } from './email.ts';
import type { LinkPurpose } from './mailed-link.ts';
import { checkLink, type LinkProof, openLink, sendLink } from './mailed-links.ts';
import { findWeaknesses, hashPassword, passwordMatches } from './passwords.ts';
import { closeSessionsOf } from './sessions.ts';

/** The same answer for known and unknown addresses, so that it doesn't reveal who is a member. */
const MAYBE_SENT = { detail: 'If the address is known, a mail is on its way.' };
const WRONG_PASSWORD = 'This is not your password.';

/** Passwords and e-mail addresses after the registration. */
export const credentials: Subject = {
  open: {
    resendEmail({ payload }: { payload: { email: string; email_type: LinkPurpose } }, context) {
      sendAgain(context, payload.email_type, cleanEmail(payload.email));
      return MAYBE_SENT;
    },
    resetPassword({ payload }: { payload: LinkProof & { password: string } }, context) {
      const { account } = checkLink(context, 'RESET_PASSWORD', payload);
      refuse({ password: findWeaknesses(payload.password, account.email) });
      setPassword(context, account, payload.password);
      context.store.change(() => {
        // The link was mailed to this address.
        account.email_confirmed = true;
      });
      return { detail: 'Your new password is set.' };
    },
    sendResetPasswordLink({ payload }: { payload: { email: string } }, context) {
      sendAgain(context, 'RESET_PASSWORD', cleanEmail(payload.email));
      return MAYBE_SENT;
    },
    verifyChangedEmail({ payload }: { payload: LinkProof }, context) {
      const { account, email } = checkLink(context, 'VERIFY_NEW_EMAIL', payload);
      const { store } = context;
      // Another account may have taken the address since the mail was sent.
      refuse({ email: email !== account.email && findEmailFault(store.state, email) });
      store.change((state) => {
        claimEmail(state, account, email);
        account.links = {};
      });
      return { detail: 'Your new address is confirmed.' };
    },
  },
  signedIn: {
    async changeEmail({ payload }: { payload: { email: string; password: string } }, context) {
      const { account, store } = context;
      const email = cleanEmail(payload.email);
      const matches = await passwordMatches(payload.password, account);
      refuse({
        email: email !== account.email && findEmailFault(store.state, email),
        password: !matches && WRONG_PASSWORD,
      });
      sendLink(context, account, 'VERIFY_NEW_EMAIL', email);
      return { detail: `A mail is on its way to ${email}.` };
    },
    async changePassword(
      {
        payload,
      }: { payload: { old_password: string; password: string; password_confirm: string } },
      context,
    ) {
      const { account, session } = context;
      const matches = await passwordMatches(payload.old_password, account);
      refuse({
        old_password: !matches && WRONG_PASSWORD,
        password: findWeaknesses(payload.password, account.email),
        password_confirm:
          payload.password !== payload.password_confirm && 'The passwords are not the same.',
      });
      setPassword(context, account, payload.password, session);
      return { detail: 'Your password is changed.' };
    },
  },
};

function sendAgain(context: ApiContext, purpose: LinkPurpose, email: string) {
  const { state } = context.store;
  const account =
    purpose === 'VERIFY_NEW_EMAIL'
      ? state.accounts.find((other) => openLink(context, other, purpose)?.email === email)
      : findByEmail(state, email);
  if (account && !(purpose === 'VERIFICATION' && account.email_confirmed)) {
    sendLink(context, account, purpose, email);
  }
}

/** Ends all sessions and makes earlier mailed links invalid. */
function setPassword({ store }: Services, account: Account, password: string, kept?: Session) {
  const hashed = hashPassword(password);
  store.change((state) => {
    account.password = hashed;
    account.links = {};
    closeSessionsOf(state, account, kept);
  });
}
