import { fail } from '../api/errors.ts';
import { isTooLong, refuse } from '../api/input.ts';
import type { Subject } from '../api/subject.ts';
import type { Holding } from './connection.ts';
import { connect } from './connection-life.ts';

interface Wallet {
  address: string;
  holdings: Holding[];
  type: string;
}

interface Creation {
  dashboard_name: string;
  wallet_address: string;
  wallet_type: string;
}

const LONGEST_NAME = 255;

/** These addresses can't exist: each contains a letter that its chain doesn't use. */
export const WALLETS: Wallet[] = [
  {
    address: 'bc1qsandboxsavings7x2k9w4m8t5v3e6r0y',
    holdings: [{ symbol: 'BTC', units: '0.4125', monthsAgo: 14 }],
    type: 'bitcoin',
  },
  {
    address: '0x5A9Db0C1e7F4sandbox28aE6c3D7b19F04e8A6C52',
    holdings: [
      { symbol: 'ETH', units: '3.25', monthsAgo: 20 },
      { symbol: 'LINK', units: '180', monthsAgo: 9 },
      { symbol: 'SHIB', units: '2500000', monthsAgo: 5 },
    ],
    type: 'ethereum',
  },
  {
    address: 'ltc1qsandbox4h7n2p9s6d3f8g5j0k',
    holdings: [{ symbol: 'LTC', units: '12.5', monthsAgo: 7 }],
    type: 'litecoin',
  },
  {
    address: 'DSandbox0MuchWallet7t4v9x2z5b8n3m6q',
    holdings: [{ symbol: 'DOGE', units: '4200.69', monthsAgo: 11 }],
    type: 'dogecoin',
  },
];

/** Connecting wallets by their public addresses. */
export const wallets: Subject = {
  open: {
    checkWalletAddress: ({ walletAddress }: { walletAddress: string }) => ({
      wallet_type: findWallet(walletAddress)?.type ?? null,
    }),
  },
  signedIn: {
    createWalletConnection({ payload }: { payload?: Creation | null }, context) {
      const { dashboard_name = '', wallet_address = '', wallet_type } = payload ?? {};
      refuse({
        dashboard_name:
          dashboard_name.trim() === ''
            ? 'A portfolio needs a name.'
            : isTooLong(dashboard_name, LONGEST_NAME),
      });
      const wallet = findWallet(wallet_address);
      if (!wallet || wallet.type !== wallet_type) {
        return fail(400, 'This chain knows no such address.', {
          wallet_address: 'This chain knows no such address.',
        });
      }
      const slug = wallet.type.replace('_', '-');
      return connect(
        {
          account: wallet.address,
          broker_name: slug,
          details: { wallet_address: wallet.address },
          holdings: wallet.holdings,
          name: dashboard_name,
          owner: context.account.id,
          slug,
          type: 'Wallet',
        },
        context,
      );
    },
  },
};

function findWallet(text: string): Wallet | undefined {
  return WALLETS.find(({ address }) => address.toLowerCase() === text.trim().toLowerCase());
}
