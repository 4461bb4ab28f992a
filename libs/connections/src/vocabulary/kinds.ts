import { FeatureType, TransactionType, WalletType } from '@korvane/gql';
import { BrokerSlug } from '@korvane/utils';
import { WalletSlug } from './wallet-slugs';

/** A tab of the picker that the API knows nothing about. */
export const PortfolioImportCategoryClient = { CUSTOM: 'CUSTOM' } as const;
export type PortfolioImportCategoryClient =
  (typeof PortfolioImportCategoryClient)[keyof typeof PortfolioImportCategoryClient];

/** The API's ways of importing, and two sources with a way of their own. */
export const OptionType = {
  ...FeatureType,
  TRADEREPUBLIC: 'trade-republic',
  PORTFOLIO_PERFORMANCE: 'portfolio_performance',
} as const;
export type OptionType = (typeof OptionType)[keyof typeof OptionType];

/** What tells one connection to a source from another. */
export const ApiConnectionType = { WALLET: 'wallet', BIC: 'bic' } as const;
export type ApiConnectionType = (typeof ApiConnectionType)[keyof typeof ApiConnectionType];

export const CONNECTION_NAME: Readonly<Record<ApiConnectionType, string>> = {
  [ApiConnectionType.WALLET]: 'Wallet ID',
  [ApiConnectionType.BIC]: 'BIC',
};

export const ImportFileFormat = { PDF: 'PDF', CSV: 'CSV' } as const;
export type ImportFileFormat = (typeof ImportFileFormat)[keyof typeof ImportFileFormat];

/** What the words of a statement mean, in lower case; other words are nothing to be imported. */
export const TRANSACTION_TYPE_SWITCHER: Readonly<Record<string, TransactionType | undefined>> = {
  buy: TransactionType.BUYING,
  sell: TransactionType.SELLING,
  dividend: TransactionType.DIVIDEND,
  receive: TransactionType.RECEIVE,
  send: TransactionType.SEND,
  reward: TransactionType.REWARD,
  staking: TransactionType.STAKING,
};

/** Whose logo stands for a kind of wallet. */
export const WalletSlugByType: Readonly<Record<WalletType, WalletSlug>> = {
  [WalletType.BITCOIN]: WalletSlug.BITCOIN,
  [WalletType.BITCOIN_CASH]: WalletSlug.BITCOIN_CASH,
  [WalletType.BITCOIN_SV]: WalletSlug.BITCOIN_SV,
  [WalletType.DASH]: WalletSlug.DASH,
  [WalletType.DOGECOIN]: WalletSlug.DOGECOIN,
  [WalletType.ECASH]: WalletSlug.ECASH,
  [WalletType.ETHEREUM]: WalletSlug.ETHEREUM,
  [WalletType.GROESTLCOIN]: WalletSlug.GROESTLCOIN,
  [WalletType.LITECOIN]: WalletSlug.LITECOIN,
  [WalletType.ZCASH]: WalletSlug.ZCASH,
};

/** Their owners may put off renewing them until the application starts again. */
export const SESSION_VISIBLE_BANNER_SLUGS: readonly string[] = [
  BrokerSlug.TRADEREPUBLIC,
  BrokerSlug.SCALABLE,
  BrokerSlug.BITPANDA,
];
