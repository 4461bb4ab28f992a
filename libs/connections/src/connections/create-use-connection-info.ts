import { type ConnectionOverviewFragment, ConnectionType } from '@korvane/gql';
import { getWalletSlug } from '../wallets/wallet-names';

type UsePicture = (slug: string | null | undefined, type: 'logo') => string | null;
type Source = {
  connection: Pick<ConnectionOverviewFragment, 'broker_name' | 'slug' | 'type'>;
  dashboardName: string;
};

/**
 * Creates a hook that returns the name and logo of a connection. The caller provides the hook for
 * the address of a picture.
 */
export const createUseConnectionInfo =
  (usePicture: UsePicture) =>
  ({ connection, dashboardName }: Source) => {
    const { broker_name, type } = connection;
    // The portfolio of a wallet has the name of the wallet application.
    const [name, slug] =
      type === ConnectionType.WALLET
        ? getWalletSlug(dashboardName, connection.slug ?? '')
        : [broker_name ?? '', connection.slug];
    return { name, logo: usePicture(slug, 'logo') };
  };
