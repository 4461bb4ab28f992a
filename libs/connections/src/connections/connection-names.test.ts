/*
 * Checks that only wallets of a known currency get a composed name, while `my-own` and connections
 * of other kinds keep their `broker_name`.
 */
import { getConnectionName } from './connection-names';

test.each([
  ['bitcoin-sv', 'WalletAdapterConnectionExtra', 'Bitcoin SV Wallet'],
  ['my-own', 'WalletAdapterConnectionExtra', 'my-own'],
  ['bitcoin', 'BinanceAdapterConnectionExtra', 'bitcoin'],
  ['Comdirect', undefined, 'Comdirect'],
])('names %s of %s “%s”', (broker_name, __typename, name) => {
  const extra = __typename ? { __typename } : null;
  expect(getConnectionName({ broker_name, extra } as never)).toBe(name);
});
