import { createHash } from 'node:crypto';
import type { Account } from '../accounts/account.ts';
import { refuse } from '../api/input.ts';
import type { Subject } from '../api/subject.ts';
import { shorten } from './short-links.ts';

export const invitations: Subject = {
  signedIn: {
    /** The short link doesn't contain the sender's code; the address behind it does. */
    createReferralLink({ url }: { url: string }, context) {
      refuse({ url: URL.canParse(url) ? undefined : 'This is no address.' });
      const invitation = new URL(url);
      invitation.searchParams.set('utm_medium', 'referral');
      invitation.searchParams.set('utm_campaign', codeOf(context.account));
      return shorten(invitation.href, context);
    },
    getReferral(_, { account, store }) {
      const code = codeOf(account);
      const invited = store.state.accounts.filter(({ referral }) => referral === code);
      return { accepted_invites: invited.length };
    },
  },
};

/** The same code each time for a member, from which the account can't be found out. */
const codeOf = ({ id }: Account) =>
  createHash('sha256').update(`invitation of ${id}`).digest('hex').slice(0, 12);
