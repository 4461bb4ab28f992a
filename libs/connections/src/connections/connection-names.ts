import type { ConnectionOverviewFragment } from '@korvane/gql';
import { ApiConnectionType, CONNECTION_NAME } from '../vocabulary/kinds';
import { adjustWalletAddress } from '../wallets/wallet-names';

type Connection = Pick<ConnectionOverviewFragment, 'extra'> | null | undefined;
type Address = { type: ApiConnectionType; value: string; fullValue?: string };

export const getConnectionAddress = (connection: Connection): Address | null => {
  const extra = connection?.extra;
  if (extra?.__typename === 'WalletAdapterConnectionExtra' && extra.wallet_address) {
    const { wallet_address: fullValue } = extra;
    return { type: ApiConnectionType.WALLET, value: adjustWalletAddress(fullValue), fullValue };
  }
  if (extra?.__typename === 'OpenbankingAdapterConnectionExtra' && extra.bic) {
    return { type: ApiConnectionType.BIC, value: extra.bic };
  }
  return null;
};

export const getFormattedConnectionAddress = (connection: Connection) => {
  const address = getConnectionAddress(connection);
  return address && `${CONNECTION_NAME[address.type]}: ${address.value}`;
};
