import { type ConnectionOverviewFragment, ConnectionType } from '@korvane/gql';
import { getWalletSlug } from '../wallets/wallet-names';

type UsePicture = (slug: string | null | undefined, type: 'logo') => string | null;
type Source = {
  connection: Pick<ConnectionOverviewFragment, 'broker_name' | 'slug' | 'type'>;
  dashboardName: string;
};

/** Makes a hook that tells how a source is called and looks; the caller knows where pictures lie. */
export const createUseConnectionInfo =
  (usePicture: UsePicture) =>
  ({ connection, dashboardName }: Source) => {
    const { broker_name, type } = connection;
    // A wallet's portfolio is named after the application that it was chosen for.
    const [name, slug] =
      type === ConnectionType.WALLET
        ? getWalletSlug(dashboardName, connection.slug ?? '')
        : [broker_name ?? '', connection.slug];
    return { name, logo: usePicture(slug, 'logo') };
  };
