import { fail } from '../api/errors.ts';
import type { Subject } from '../api/subject.ts';
import { connect } from './connection-life.ts';
import { BINANCE, BINANCE_KEYS, COINBASE } from './exchanges-accounts.ts';
import type { CoinbaseGrants } from './exchanges-consent.ts';

interface Keys {
  api_key: string;
  api_secret: string;
}

/** Connecting exchanges. Keys and tokens are compared and not stored. */
export function createExchanges(grants: CoinbaseGrants): Subject {
  return {
    signedIn: {
      createBinanceConnection({ payload }: { payload: Keys }, context) {
        const { api_key, api_secret } = payload;
        if (api_key !== BINANCE_KEYS.api_key || api_secret !== BINANCE_KEYS.api_secret) {
          return fail(400, 'The exchange refuses this key.');
        }
        return connect(
          {
            account: BINANCE.name,
            broker_name: 'Binance',
            holdings: BINANCE.holdings,
            owner: context.account.id,
            slug: 'binance',
            type: 'Binance',
          },
          context,
        );
      },
      createCoinbaseConnection({ payload }: { payload: { access_token: string } }, context) {
        const name = grants.findAccount(payload.access_token);
        const account = COINBASE.find((other) => other.name === name);
        if (!account) {
          return fail(400, 'The exchange refuses this token.');
        }
        const { id } = connect(
          {
            account: account.name,
            broker_name: 'Coinbase',
            holdings: account.holdings,
            owner: context.account.id,
            slug: 'coinbase',
            type: 'Coinbase',
          },
          context,
        );
        return { id, status: 'created' };
      },
    },
  };
}
