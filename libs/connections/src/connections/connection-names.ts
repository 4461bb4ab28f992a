/*
 * Derives display texts from the `extra` of a connection, whose `__typename` decides which fields
 * can be read. The formatted address builds on `getConnectionAddress` and adds the label of its
 * kind.
 */
import type { ConnectionOverviewFragment, WalletType } from '@korvane/gql';
import { ApiConnectionType, CONNECTION_NAME } from '../vocabulary/kinds';
import { adjustWalletAddress, WALLET_NAMES } from '../wallets/wallet-names';

type Named = Pick<ConnectionOverviewFragment, 'broker_name' | 'extra'>;
type Connection = Pick<Named, 'extra'> | null | undefined;
type Address = { type: ApiConnectionType; value: string; fullValue?: string };

/** Wallets have the name of their currency, other connections that of their provider. */
export const getConnectionName = ({ broker_name, extra }: Named) => {
  // Turns a slug into a key of `WALLET_NAMES`: `bitcoin-sv` becomes `bitcoin_sv`. Only the first
  // hyphen is replaced.
  const chain = broker_name?.replace('-', '_') as WalletType;
  const isWallet = extra?.__typename === 'WalletAdapterConnectionExtra';
  // The cast above checks nothing at run time. `my-own` becomes `my_own`, which has no entry, so
  // the name stays `my-own`.
  return isWallet && Object.hasOwn(WALLET_NAMES, chain)
    ? `${WALLET_NAMES[chain]} Wallet`
    : broker_name;
};

export const getConnectionAddress = (connection: Connection): Address | null => {
  const extra = connection?.extra;
  if (extra?.__typename === 'WalletAdapterConnectionExtra' && extra.wallet_address) {
    const { wallet_address: fullValue } = extra;
    return { type: ApiConnectionType.WALLET, value: adjustWalletAddress(fullValue), fullValue };
  }
  if (extra?.__typename === 'OpenbankingAdapterConnectionExtra' && extra.bic) {
    return { type: ApiConnectionType.BIC, value: extra.bic };
  }
  // Other kinds, and an empty address or BIC, give null, which the formatted variant passes on.
  return null;
};

export const getFormattedConnectionAddress = (connection: Connection) => {
  const address = getConnectionAddress(connection);
  return address && `${CONNECTION_NAME[address.type]}: ${address.value}`;
};
