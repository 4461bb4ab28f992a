import { getRandomBytes } from 'expo-crypto';
import { getReturnAddress, openPage } from './page-window';

interface Provider {
  /** Where people sign in. */
  page?: string;
  /** What they let us know about them. */
  scope?: string;
}

interface SignInOptions {
  /** The application's registration with the provider; without one the provider is off. */
  clientId?: string;
  /** A page that plays the provider while it is off. */
  standIn?: string;
  /** The origin of the web application. */
  webApplication: string;
}

/** What a provider tells about somebody, in the words of the API. */
interface Person {
  access_token: string;
  id_token?: string;
  first_name?: string;
  last_name?: string;
}

/** Asks a provider who somebody is; there is no answer when they thought better of it. */
export type SignIn = (options: SignInOptions) => Promise<Person | undefined>;

/** The implicit flow of OAuth 2, on the provider's own page. */
export const createSignIn =
  ({ page, scope = '' }: Provider): SignIn =>
  async ({ clientId = '', standIn, webApplication }) => {
    const address = (clientId && page) || standIn;
    if (!address) throw new Error('This way of signing in is not set up.');

    const returnAddress = getReturnAddress(webApplication);
    const state = getRandomBytes(16).join('.');
    const request = new URLSearchParams({
      client_id: clientId,
      redirect_uri: returnAddress,
      response_type: 'token',
      scope,
      state,
    });
    const answer = await openPage(`${address}?${request}`, returnAddress);
    if (!answer) return undefined;

    // Most answer behind a hash, some refuse behind a question mark.
    const fields = new URLSearchParams(answer.replace(/^[^?#]*/, '').replace(/[?#]/g, '&'));
    // Somebody else's answer would sign this person in to somebody else's account.
    if (fields.get('state') !== state) throw new Error('The provider answered another question.');
    const error = fields.get('error');
    if (error === 'access_denied') return undefined;
    const access_token = fields.get('access_token');
    if (!access_token) throw new Error(`The provider gave no token: ${error}`);
    return { access_token };
  };
