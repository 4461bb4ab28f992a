import { getRandomBytes } from 'expo-crypto';
import { openPage } from './page-window';

interface Question {
  /** Where the provider asks for consent. */
  page: string;
  clientId: string;
  scopes: readonly string[];
  /** Where its page leads afterwards; the provider has to know it. */
  returnAddress: string;
  /** What this provider wants to know besides. */
  extra?: Record<string, string>;
}

/** Fails with this when somebody closes the page or says no. */
const CANCELLED = 'User cancelled flow';

/** Asks a provider to let us read an account; the answer is a code that its server exchanges once. */
export const askConsent = async ({
  page,
  clientId,
  scopes,
  returnAddress,
  extra,
}: Question): Promise<string> => {
  const state = getRandomBytes(16).join('.');
  const request = new URLSearchParams({
    client_id: clientId,
    redirect_uri: returnAddress,
    response_type: 'code',
    scope: scopes.join(' '),
    state,
    ...extra,
  });
  const answer = await openPage(`${page}?${request}`, returnAddress);
  if (!answer) throw new Error(CANCELLED);

  const fields = new URLSearchParams(answer.replace(/^[^?]*|#.*$/g, ''));
  // Somebody else's answer would connect somebody else's account.
  if (fields.get('state') !== state) throw new Error('The provider answered another question.');
  const code = fields.get('code');
  const error = fields.get('error');
  if (!code) throw new Error(error === 'access_denied' ? CANCELLED : `No consent: ${error}`);
  return code;
};
