import { WalletType } from '@korvane/gql';
import { FindableWalletSlug, WalletSlug } from '../vocabulary/wallet-slugs';

export type WalletInput = {
  wallet_address: string;
  wallet_type: WalletType;
  /** The wallet application. */
  slug?: string | null;
};

export const WALLET_CODES: Readonly<Record<WalletType, string>> = {
  [WalletType.BITCOIN_CASH]: 'BCH',
  [WalletType.BITCOIN_SV]: 'BSV',
  [WalletType.BITCOIN]: 'BTC',
  [WalletType.DASH]: 'DASH',
  [WalletType.DOGECOIN]: 'DOGE',
  [WalletType.ETHEREUM]: 'ETH',
  [WalletType.LITECOIN]: 'LTC',
  [WalletType.ECASH]: 'XEC',
  [WalletType.ZCASH]: 'ZEC',
  [WalletType.GROESTLCOIN]: 'GRS',
};

export const WALLET_NAMES: Readonly<Record<WalletType, string>> = {
  [WalletType.BITCOIN_CASH]: 'Bitcoin Cash',
  [WalletType.BITCOIN_SV]: 'Bitcoin SV',
  [WalletType.BITCOIN]: 'Bitcoin',
  [WalletType.DASH]: 'Dash',
  [WalletType.DOGECOIN]: 'Dogecoin',
  [WalletType.ETHEREUM]: 'Ethereum',
  [WalletType.LITECOIN]: 'Litecoin',
  [WalletType.ECASH]: 'eCash',
  [WalletType.ZCASH]: 'zCash',
  [WalletType.GROESTLCOIN]: 'Groestlcoin',
};

const VISIBLE_WALLET_ID_START_LENGTH = 5;
const VISIBLE_WALLET_ID_END_LENGTH = 4;
const SEPARATOR = ' - ';

const WORDS = /\p{Lu}?\p{Ll}+|\p{Lu}+(?!\p{Ll})|\p{L}+|\p{N}+/gu;

/** Converts a slug to a name with capitals. */
export const transformSlug = (text = '') =>
  (text.match(WORDS) ?? [])
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

/** The name of a new wallet's portfolio. `getWalletSlug` finds the wallet application by it. */
export const getDashboardName = ({ slug, wallet_address, wallet_type }: WalletInput) => {
  const code = WALLET_CODES[wallet_type] ?? wallet_type;
  return slug
    ? transformSlug(slug) + SEPARATOR + code
    : `${code} Wallet${SEPARATOR}${wallet_address}`;
};

export const getWalletSlug = (
  dashboardName = '',
  connectionSlug = '',
): [name: string, slug: string] => {
  const name = transformSlug(dashboardName.split(SEPARATOR)[0]);
  const known = [...Object.values(FindableWalletSlug), ...Object.values(WalletSlug)];
  const slug = known.find((candidate) => transformSlug(candidate) === name);
  return slug ? [name, slug] : [`${transformSlug(connectionSlug)} Wallet`, connectionSlug];
};

export const adjustWalletAddress = (address: string) =>
  address.length < VISIBLE_WALLET_ID_START_LENGTH + VISIBLE_WALLET_ID_END_LENGTH
    ? address
    : `${address.slice(0, VISIBLE_WALLET_ID_START_LENGTH)}...${address.slice(-VISIBLE_WALLET_ID_END_LENGTH)}`;
