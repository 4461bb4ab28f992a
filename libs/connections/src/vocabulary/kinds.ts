import { FeatureType, TransactionType, WalletType } from '@korvane/gql';
import { BrokerSlug } from '@korvane/utils';
import { WalletSlug } from './wallet-slugs';

/** A category that only the application has, not the API. */
export const PortfolioImportCategoryClient = { CUSTOM: 'CUSTOM' } as const;
export type PortfolioImportCategoryClient =
  (typeof PortfolioImportCategoryClient)[keyof typeof PortfolioImportCategoryClient];

/** The API's ways of importing, and two providers with screens of their own. */
export const OptionType = {
  ...FeatureType,
  TRADEREPUBLIC: 'trade-republic',
  PORTFOLIO_PERFORMANCE: 'portfolio_performance',
} as const;
export type OptionType = (typeof OptionType)[keyof typeof OptionType];

/** The kinds of identifiers that distinguish connections to the same provider. */
export const ApiConnectionType = { WALLET: 'wallet', BIC: 'bic' } as const;
export type ApiConnectionType = (typeof ApiConnectionType)[keyof typeof ApiConnectionType];

export const CONNECTION_NAME: Readonly<Record<ApiConnectionType, string>> = {
  [ApiConnectionType.WALLET]: 'Wallet ID',
  [ApiConnectionType.BIC]: 'BIC',
};

export const ImportFileFormat = { PDF: 'PDF', CSV: 'CSV' } as const;
export type ImportFileFormat = (typeof ImportFileFormat)[keyof typeof ImportFileFormat];

/**
 * Maps the types in statements, in lower case, to types of transactions. Lines with other types
 * aren't imported.
 */
export const TRANSACTION_TYPE_SWITCHER: Readonly<Record<string, TransactionType | undefined>> = {
  buy: TransactionType.BUYING,
  sell: TransactionType.SELLING,
  dividend: TransactionType.DIVIDEND,
  receive: TransactionType.RECEIVE,
  send: TransactionType.SEND,
  reward: TransactionType.REWARD,
  staking: TransactionType.STAKING,
};

/** The wallet whose logo is shown for a currency. */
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

/** After a renewal, the prompt of these brokers stays hidden until the application is restarted. */
export const SESSION_VISIBLE_BANNER_SLUGS: readonly string[] = [
  BrokerSlug.TRADEREPUBLIC,
  BrokerSlug.SCALABLE,
  BrokerSlug.BITPANDA,
];
