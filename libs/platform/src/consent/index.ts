import { getRandomBytes } from 'expo-crypto';
import { readFields } from '../provider-sign-in/read-fields';
import { openConsentPage } from './page-window';

interface ConsentRequest {
  /** The provider's page on which the user gives consent. */
  page: string;
  clientId: string;
  scopes: readonly string[];
  /** The page to which the provider returns. It must be registered there. */
  returnAddress: string;
  /** Further parameters that this provider needs. */
  extra?: Record<string, string>;
  /** Called when the user has left the page on an Android phone, but can still answer there. */
  onPause?: () => void;
}

/** The error message when the user closes the page or refuses. */
const CANCELLED = 'User cancelled flow';

/**
 * Asks the user to let the application read an account at a provider (OAuth 2). Returns a code that
 * the API exchanges for a token.
 */
export const askConsent = async ({
  page,
  clientId,
  scopes,
  returnAddress,
  extra,
  onPause,
}: ConsentRequest): Promise<string> => {
  const state = getRandomBytes(16).join('.');
  const request = new URLSearchParams({
    client_id: clientId,
    redirect_uri: returnAddress,
    response_type: 'code',
    scope: scopes.join(' '),
    state,
    ...extra,
  });
  const answer = await openConsentPage(`${page}?${request}`, returnAddress, onPause);
  if (!answer) throw new Error(CANCELLED);

  const fields = readFields(answer);
  // An attacker could send the answer to another request, and so connect another account.
  if (fields.get('state') !== state) throw new Error('The answer belongs to another request');
  const code = fields.get('code');
  const error = fields.get('error');
  if (!code) throw new Error(error === 'access_denied' ? CANCELLED : `No consent: ${error}`);
  return code;
};
