import { fail } from '../api/errors.ts';
import type { ApiContext } from '../api/subject.ts';
import { sendMail } from '../mail/outbox.ts';
import type { Services } from '../services.ts';
import type { Account } from './account.ts';
import type { LinkPurpose } from './mailed-link.ts';
import { createSecret, matchesHash } from './secrets.ts';

/** The parameters of a mailed link. */
export interface LinkProof {
  email?: string;
  signature: string;
  timestamp: number;
  user_id: number | string;
}

const HOUR_MS = 3_600_000;

const PURPOSES: Record<
  LinkPurpose,
  { hours: number; path: string; subject: string; request: string }
> = {
  RESET_PASSWORD: {
    hours: 2,
    path: '/reset-password',
    subject: 'Set a new password',
    request: 'You asked for a new password. Choose it here:',
  },
  VERIFICATION: {
    hours: 7 * 24,
    path: '/verify-user',
    subject: 'Confirm your e-mail address',
    request: 'Welcome to Korvane! Open this link to confirm your address and to begin:',
  },
  VERIFY_NEW_EMAIL: {
    hours: 24,
    path: '/verify-email',
    subject: 'Confirm your new e-mail address',
    request: 'You want to sign in with this address from now on. Confirm it here:',
  },
};

/** Mails a link that confirms the address. It works once. */
export function sendLink(
  context: ApiContext,
  account: Account,
  purpose: LinkPurpose,
  email = account.email,
) {
  const { hours, path, request, subject } = PURPOSES[purpose];
  const { hash, secret } = createSecret();
  const timestamp = context.clock.now().getTime();
  context.store.change(() => {
    account.links[purpose] = { email, signatureHash: hash, timestamp };
  });
  const query = { user_id: account.id, timestamp: String(timestamp), signature: secret, email };
  // The link opens the application at the address from which the request was sent, which can be the
  // development server.
  const application = context.headers.get('origin') ?? context.origin;
  const link = `${application}${path}?${new URLSearchParams(query)}`;
  const paragraphs = [
    account.first_name ? `Hello ${account.first_name},` : 'Hello,',
    request,
    link,
    `The link works once, within ${hours} hours. If you didn't ask for it, do nothing.`,
    'Korvane',
  ];
  sendMail(context, {
    account: account.id,
    link,
    subject,
    text: paragraphs.join('\n\n'),
    to: email,
  });
}

/**
 * The account and the address of a valid link. The caller makes the link invalid after using it.
 */
export function checkLink(services: Services, purpose: LinkPurpose, proof: LinkProof) {
  const account = services.store.state.accounts.find(({ id }) => id === String(proof.user_id));
  const link = account && openLink(services, account, purpose);
  const isValid =
    link &&
    matchesHash(proof.signature, link.signatureHash) &&
    proof.timestamp === link.timestamp &&
    (proof.email === undefined || proof.email === link.email);
  return isValid
    ? { account, email: link.email }
    : fail(400, 'This link is invalid, too old or used up.');
}

/** The valid link of this purpose, if there is one. */
export function openLink({ clock }: Services, { links }: Account, purpose: LinkPurpose) {
  const link = links[purpose];
  const age = clock.now().getTime() - (link?.timestamp ?? 0);
  return age < PURPOSES[purpose].hours * HOUR_MS ? link : undefined;
}
