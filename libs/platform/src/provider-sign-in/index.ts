import { getRandomBytes } from 'expo-crypto';
import { getReturnAddress, openPage } from './page-window';
import { readFields } from './read-fields';

interface Provider {
  /** The provider's page on which the user signs in. */
  page?: string;
  /** Which data about the user the application requests. */
  scope?: string;
}

interface SignInOptions {
  /** The application's id at the provider. Without it, the provider can't be used. */
  clientId?: string;
  /** The address of a local page that is used instead of the provider if there is no `clientId`. */
  standIn?: string;
  /** The origin of the web application. */
  webApplication: string;
}

/** What a provider sends about the user, with the API's names. */
interface ProviderAccount {
  access_token: string;
  id_token?: string;
  first_name?: string;
  last_name?: string;
}

/** Signs the user in at a provider. Returns undefined if the user cancels. */
export type SignIn = (options: SignInOptions) => Promise<ProviderAccount | undefined>;

/** Uses the implicit flow of OAuth 2 on the provider's page. */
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

    const fields = readFields(answer);
    // An attacker could send the answer to another request, and so sign the user in to another
    // account.
    if (fields.get('state') !== state) throw new Error('The answer belongs to another request');
    const error = fields.get('error');
    if (error === 'access_denied') return undefined;
    const access_token = fields.get('access_token');
    if (!access_token) throw new Error(`The provider gave no token: ${error}`);
    return { access_token };
  };
