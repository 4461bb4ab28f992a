import { FlowCancelledError, isFlowCancelled } from '@korvane/connections';
import type { ConnectionCreateInput } from '@korvane/gql';
import { askConsent, IS_ANDROID, IS_WEB } from '@korvane/platform';
import { LONG_TIME_LIMIT } from '@korvane/query';
import { EXCHANGE_RETURN } from '../../../links/deep-links';
import {
  COINBASE_CLIENT_ID,
  COINBASE_CLIENT_SECRET,
  GRAPHQL_URL,
  IS_API_LOCAL,
  WEB_APP_URL,
} from '../../../utils/config';

/** If the application isn't registered with the exchange, the local sandbox simulates it. */
const isSimulated = IS_API_LOCAL && !COINBASE_CLIENT_ID;
const sandboxUrl = isSimulated ? `${new URL(GRAPHQL_URL).origin}/exchanges/coinbase` : '';

const AUTH_ENDPOINT = `${sandboxUrl || 'https://www.coinbase.com'}/oauth/authorize`;
const TOKEN_ENDPOINT = `${sandboxUrl || 'https://api.coinbase.com'}/oauth/token`;

/** Browsers return to a page of the web application, and phones open the application by a link. */
const getRedirectUrl = () => {
  if (IS_WEB) return `${location.origin}/signed-in.html`;
  // Android gives the application only `https` links, which the sandbox doesn't have.
  const hasWebLink = IS_ANDROID && !isSimulated;
  return hasWebLink ? WEB_APP_URL + EXCHANGE_RETURN : 'com.korvane.app://coinbase/callback';
};

/** Read access only. */
const SCOPES = [
  'wallet:accounts:read',
  'wallet:transactions:read',
  'wallet:notifications:read',
  'wallet:buys:read',
  'wallet:sells:read',
  'wallet:user:read',
];

const authorize = async (onPause: () => void): Promise<ConnectionCreateInput> => {
  const returnAddress = getRedirectUrl();
  try {
    const code = await askConsent({
      page: AUTH_ENDPOINT,
      clientId: COINBASE_CLIENT_ID,
      scopes: SCOPES,
      returnAddress,
      extra: { account: 'all', prompt: 'login' },
      onPause,
    });
    const response = await fetch(TOKEN_ENDPOINT, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      signal: AbortSignal.timeout?.(LONG_TIME_LIMIT),
      body: JSON.stringify({
        grant_type: 'authorization_code',
        code,
        client_id: COINBASE_CLIENT_ID,
        client_secret: COINBASE_CLIENT_SECRET,
        redirect_uri: returnAddress,
      }),
    });
    if (!response.ok) throw new Error(`The exchange gave no token: ${response.status}`);
    const { access_token, expires_in, refresh_token } = await response.json();
    return { access_token, expires_in, refresh_token };
  } catch (error) {
    throw isFlowCancelled(error) ? new FlowCancelledError() : error;
  }
};

/**
 * Returns a function that opens the exchange's page for consent and resolves to the access tokens.
 */
export const useCoinbaseAuthorization = () => authorize;
