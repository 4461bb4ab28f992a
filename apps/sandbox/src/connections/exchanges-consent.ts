import type { IncomingMessage, ServerResponse } from 'node:http';
import { createSecret } from '../accounts/secrets.ts';
import type { Clock } from '../clock.ts';
import { BadInput, readJsonObject } from '../http/body.ts';
import { type Route, sendHtml, sendJson } from '../http/router.ts';
import { escapeHtml, renderPage } from '../pages/template.ts';
import { COINBASE, listHoldings } from './exchanges-accounts.ts';

const GRANT_LIFE_S = 600;
/** The application on a phone is called back under its own scheme. */
const APPLICATION_SCHEME = 'com.korvane.app:';

/** Who has allowed what; a restart forgets it. */
export interface CoinbaseGrants {
  /** Which account a token opens. */
  findAccount(token: string): string | undefined;
  /** A code or a token, each good for one purpose. */
  issue(purpose: 'code' | 'token', account: string): string;
  /** A code counts once. */
  redeem(code: string): string | undefined;
}

export function createCoinbaseGrants(clock: Clock): CoinbaseGrants {
  const issued = new Map<string, { account: string; expires: number; purpose: string }>();
  const find = (secret: string, purpose: string) => {
    const grant = issued.get(secret);
    const isValid = grant?.purpose === purpose && clock.now().getTime() < grant.expires;
    return isValid ? grant.account : undefined;
  };
  return {
    findAccount: (token) => find(token, 'token'),
    issue(purpose, account) {
      const { secret } = createSecret();
      const expires = clock.now().getTime() + GRANT_LIFE_S * 1000;
      issued.set(secret, { account, expires, purpose });
      return secret;
    },
    redeem(code) {
      const account = find(code, 'code');
      issued.delete(code);
      return account;
    },
  };
}

/** Plays the exchange's own site: its consent, and the exchange of the code that it gives. */
export function createCoinbasePages(grants: CoinbaseGrants, developmentOrigin?: string): Route[] {
  return [
    ['*', '/exchanges/coinbase/oauth/authorize', askConsent],
    ['POST', '/exchanges/coinbase/oauth/token', exchangeCode],
  ];

  function askConsent(request: IncomingMessage, response: ServerResponse) {
    const query = new URLSearchParams(request.url?.replace(/^[^?]*/, ''));
    const redirect = query.get('redirect_uri') ?? '';
    const own = `http://${request.headers.host}`;
    if (query.get('response_type') !== 'code' || !leadsBack(redirect, [own, developmentOrigin])) {
      return sendHtml(response, 400, BAD_REQUEST);
    }
    const leadBack = (answer: Record<string, string>) => {
      const target = new URL(redirect);
      target.search = new URLSearchParams({
        ...answer,
        state: query.get('state') ?? '',
      }).toString();
      return target.href;
    };
    const account = COINBASE.find(({ name }) => name === query.get('account_name'));
    if (request.method === 'POST' && account) {
      const location = leadBack({ code: grants.issue('code', account.name) });
      return response.writeHead(303, { 'cache-control': 'no-store', location }).end();
    }
    sendHtml(response, 200, renderConsent(query, leadBack({ error: 'access_denied' })));
  }

  async function exchangeCode(request: IncomingMessage, response: ServerResponse) {
    const { code, grant_type } = await readJsonObject(request).catch((error) => {
      if (error instanceof BadInput) return {} as Record<string, unknown>;
      throw error;
    });
    const account = grant_type === 'authorization_code' ? grants.redeem(String(code)) : undefined;
    if (!account) {
      return sendJson(response, 400, { error: 'invalid_grant' });
    }
    response.setHeader('cache-control', 'no-store');
    sendJson(response, 200, {
      access_token: grants.issue('token', account),
      expires_in: GRANT_LIFE_S,
      refresh_token: grants.issue('token', account),
      token_type: 'bearer',
    });
  }
}

function leadsBack(address: string, origins: (string | undefined)[]): boolean {
  const target = URL.canParse(address) ? new URL(address) : undefined;
  return (
    target !== undefined &&
    (target.protocol === APPLICATION_SCHEME || origins.includes(target.origin))
  );
}

const BAD_REQUEST = renderPage(
  'Coinbase',
  `<h1>This consent can't begin</h1>
<p>It needs <code>response_type=code</code> and a <code>redirect_uri</code> that leads back to the
application.</p>`,
);

function renderConsent(query: URLSearchParams, cancel: string): string {
  const buttons = COINBASE.map(({ holdings, name }) => {
    const action = new URLSearchParams([...query, ['account_name', name]]);
    return `<button formaction="?${escapeHtml(action.toString())}">Authorize “${name}”
<small>${listHoldings(holdings)}</small></button>`;
  });
  return renderPage(
    'Coinbase',
    `<h1>Coinbase</h1>
<p>Korvane would like to read your balances and transactions. It can't trade or send anything.</p>
<form method="post">${buttons.join('\n')}</form>
<p><a href="${escapeHtml(cancel)}">Cancel</a></p>
<p><small>The sandbox plays Coinbase. An account that is connected already is refused when you
authorize it again.</small></p>`,
  );
}
