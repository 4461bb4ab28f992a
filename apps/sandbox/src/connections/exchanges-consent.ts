import type { IncomingMessage, ServerResponse } from 'node:http';
import { createSecret } from '../accounts/secrets.ts';
import type { Clock } from '../clock.ts';
import { createExpiring } from '../expiring.ts';
import { BadInput, readJsonObject } from '../http/body.ts';
import { type Route, sendJson } from '../http/router.ts';
import { askConsent } from '../pages/consent.ts';
import { COINBASE, listHoldings } from './exchanges-accounts.ts';

const GRANT_LIFE_S = 600;

/** The consents. Only kept in memory. */
export interface CoinbaseGrants {
  /** The account of a token. */
  findAccount(token: string): string | undefined;
  /** Creates a code or a token. */
  issue(purpose: 'code' | 'token', account: string): string;
  /** Gives the token for a code. Each code works once. */
  redeem(code: string): string | undefined;
}

export function createCoinbaseGrants(clock: Clock): CoinbaseGrants {
  const issued = createExpiring<{ account: string; purpose: string }>(clock, GRANT_LIFE_S * 1000);
  const find = (secret: string, purpose: string) => {
    const grant = issued.get(secret);
    return grant?.purpose === purpose ? grant.account : undefined;
  };
  return {
    findAccount: (token) => find(token, 'token'),
    issue(purpose, account) {
      const { secret } = createSecret();
      issued.set(secret, { account, purpose });
      return secret;
    },
    redeem(code) {
      const account = find(code, 'code');
      issued.delete(code);
      return account;
    },
  };
}

/**
 * Simulates the site of the exchange: its page for the consent, and the exchange of the code for a
 * token.
 */
export function createCoinbasePages(grants: CoinbaseGrants): Route[] {
  const consent = {
    choices: COINBASE.map(({ holdings, name }) => ({
      about: listHoldings(holdings),
      key: name,
      label: `Authorize “${name}”`,
      answer: () => ({ code: grants.issue('code', name) }),
    })),
    note: `The sandbox simulates Coinbase. An account that is connected already is refused when you
authorize it again.`,
    question:
      "Korvane would like to read your balances and transactions. It can't trade or send anything.",
    title: 'Coinbase',
    type: 'code',
  } as const;
  return [
    [
      '*',
      '/exchanges/coinbase/oauth/authorize',
      (request, response) => askConsent(request, response, consent),
    ],
    ['POST', '/exchanges/coinbase/oauth/token', exchangeCode],
  ];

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
