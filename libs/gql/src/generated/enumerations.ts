export const AdBannerPage = {
  DASHBOARD: 'DASHBOARD',
  INSTRUMENT: 'INSTRUMENT',
} as const;
export type AdBannerPage = (typeof AdBannerPage)[keyof typeof AdBannerPage];

export const ActivityAccess = {
  PRIVATE: 'PRIVATE',
  PUBLIC: 'PUBLIC',
} as const;
export type ActivityAccess = (typeof ActivityAccess)[keyof typeof ActivityAccess];

export const ActivitySecurityType = {
  ATTACHED: 'ATTACHED',
  MENTIONED: 'MENTIONED',
  TRANSACTION: 'TRANSACTION',
} as const;
export type ActivitySecurityType = (typeof ActivitySecurityType)[keyof typeof ActivitySecurityType];

export const ActivitySource = {
  SYSTEM: 'SYSTEM',
  CUSTOM: 'CUSTOM',
} as const;
export type ActivitySource = (typeof ActivitySource)[keyof typeof ActivitySource];

export const BitpandaErrorCode = {
  AUTHENTICATION_ERROR: 'AUTHENTICATION_ERROR',
  NO_ERROR: 'NO_ERROR',
  SCOPE_ERROR: 'SCOPE_ERROR',
  WEBFORM_ALREADY_USED: 'WEBFORM_ALREADY_USED',
  WEBFORM_NOT_FOUND: 'WEBFORM_NOT_FOUND',
} as const;
export type BitpandaErrorCode = (typeof BitpandaErrorCode)[keyof typeof BitpandaErrorCode];

export const CacheControlScope = {
  PRIVATE: 'PRIVATE',
  PUBLIC: 'PUBLIC',
} as const;
export type CacheControlScope = (typeof CacheControlScope)[keyof typeof CacheControlScope];

export const CoinbaseConnectionStatus = {
  COMPLETED: 'completed',
  CREATED: 'created',
  FAILED: 'failed',
  IN_PROGRESS: 'in_progress',
  REVOKED: 'revoked',
} as const;
export type CoinbaseConnectionStatus = (typeof CoinbaseConnectionStatus)[keyof typeof CoinbaseConnectionStatus];

export const ConnectionFlow = {
  CREATE: 'create',
  MANUAL_UPDATE: 'manual_update',
  REATTACH: 'reattach',
  RENEW: 'renew',
} as const;
export type ConnectionFlow = (typeof ConnectionFlow)[keyof typeof ConnectionFlow];

export const ConnectionType = {
  BINANCE: 'Binance',
  BITPANDA: 'Bitpanda',
  COINBASE: 'Coinbase',
  FLANKS: 'Flanks',
  OPENBANKING: 'Openbanking',
  PLAID: 'Plaid',
  SCALABLE_SCRAPER: 'ScalableScraper',
  TRADE_REPUBLIC_SCRAPER: 'TradeRepublicScraper',
  WALLET: 'Wallet',
} as const;
export type ConnectionType = (typeof ConnectionType)[keyof typeof ConnectionType];

export const CropMode = {
  CENTER: 'CENTER',
} as const;
export type CropMode = (typeof CropMode)[keyof typeof CropMode];

export const CustomActivityType = {
  GENERAL_QUESTION: 'GENERAL_QUESTION',
  OPINION: 'OPINION',
  INVESTMENT_DECISION: 'INVESTMENT_DECISION',
  PORTFOLIO_FEEDBACK: 'PORTFOLIO_FEEDBACK',
  SHARED: 'SHARED',
  MARKET_OPINION: 'MARKET_OPINION',
  AD: 'AD',
} as const;
export type CustomActivityType = (typeof CustomActivityType)[keyof typeof CustomActivityType];

export const DashboardKind = {
  BINANCE: 'BINANCE',
  BITPANDA: 'BITPANDA',
  BITPANDA_DISCONNECTED: 'BITPANDA_DISCONNECTED',
  COINBASE: 'COINBASE',
  IMPORT: 'IMPORT',
  MANUAL: 'MANUAL',
  OPEN_BANKING: 'OPEN_BANKING',
  PLAID: 'PLAID',
  SCALABLE_SCRAPER: 'SCALABLE_SCRAPER',
  SCALABLE_SCRAPER_DISCONNECTED: 'SCALABLE_SCRAPER_DISCONNECTED',
  TRADE_REPUBLIC_SCRAPER: 'TRADE_REPUBLIC_SCRAPER',
  TRADE_REPUBLIC_SCRAPER_DISCONNECTED: 'TRADE_REPUBLIC_SCRAPER_DISCONNECTED',
  WALLET: 'WALLET',
} as const;
export type DashboardKind = (typeof DashboardKind)[keyof typeof DashboardKind];

export const DerivativeProductType = {
  KNOCK_OUT: 'knock_out',
  WARRANT: 'warrant',
} as const;
export type DerivativeProductType = (typeof DerivativeProductType)[keyof typeof DerivativeProductType];

export const DerivativeType = {
  CALL: 'call',
  PUT: 'put',
} as const;
export type DerivativeType = (typeof DerivativeType)[keyof typeof DerivativeType];

export const DividendFrequency = {
  ANNUALLY: 'annually',
  BIANNUALLY: 'biannually',
  MONTHLY: 'monthly',
  QUARTERLY: 'quarterly',
} as const;
export type DividendFrequency = (typeof DividendFrequency)[keyof typeof DividendFrequency];

export const DividendType = {
  FORECASTED: 'forecasted',
  REGULAR: 'regular',
} as const;
export type DividendType = (typeof DividendType)[keyof typeof DividendType];

export const DividendYieldType = {
  PAYMENT: 'payment',
  YEARLY: 'yearly',
} as const;
export type DividendYieldType = (typeof DividendYieldType)[keyof typeof DividendYieldType];

export const EmailType = {
  RESET_PASSWORD: 'RESET_PASSWORD',
  VERIFICATION: 'VERIFICATION',
  VERIFY_NEW_EMAIL: 'VERIFY_NEW_EMAIL',
} as const;
export type EmailType = (typeof EmailType)[keyof typeof EmailType];

export const FeatureType = {
  API: 'API',
  CSV: 'CSV',
  FLANKS: 'FLANKS',
  MANUAL: 'MANUAL',
  OPENBANKING: 'OPENBANKING',
  PDF: 'PDF',
  PLAID: 'PLAID',
  WALLET: 'WALLET',
} as const;
export type FeatureType = (typeof FeatureType)[keyof typeof FeatureType];

export const FeedbackType = {
  FEEDBACK: 'FEEDBACK',
} as const;
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType];

export const InstrumentCategoryEnum = {
  ART: 'art',
  BOND: 'bond',
  CARS: 'cars',
  CASH: 'cash',
  COLLECTABLE: 'collectable',
  COMMODITY: 'commodity',
  COMMODITY_INSTRUMENT: 'commodity_instrument',
  CRYPTO: 'crypto',
  CUSTOM: 'custom',
  DERIVATIVE: 'derivative',
  ESTATE: 'estate',
  ETF: 'etf',
  INDEX: 'index',
  INSURANCE: 'insurance',
  JEWELERY: 'jewelery',
  METAL: 'metal',
  MUTUAL_FUND: 'mutual_fund',
  NFT: 'nft',
  OTHER: 'other',
  P2P: 'p2p',
  SAVINGS: 'savings',
  SECURITY: 'security',
  STARTUP: 'startup',
  STOCK: 'stock',
  WATCH: 'watch',
} as const;
export type InstrumentCategoryEnum = (typeof InstrumentCategoryEnum)[keyof typeof InstrumentCategoryEnum];

export const OptionCategory = {
  BROKERS: 'BROKERS',
  CUSTOM: 'CUSTOM',
  EXCHANGES: 'EXCHANGES',
  WALLETS: 'WALLETS',
} as const;
export type OptionCategory = (typeof OptionCategory)[keyof typeof OptionCategory];

export const OrderDirectionEnum = {
  ASC: 'ASC',
  DESC: 'DESC',
} as const;
export type OrderDirectionEnum = (typeof OrderDirectionEnum)[keyof typeof OrderDirectionEnum];

export const OverviewPeriod = {
  ALL: 'all',
  DAY: 'day',
  MONTH: 'month',
} as const;
export type OverviewPeriod = (typeof OverviewPeriod)[keyof typeof OverviewPeriod];

export const ParseTransactionsStatus = {
  ERROR: 'error',
  SUCCESS: 'success',
} as const;
export type ParseTransactionsStatus = (typeof ParseTransactionsStatus)[keyof typeof ParseTransactionsStatus];

export const PlaidConnectionFlow = {
  CREATE: 'create',
  REATTACH: 'reattach',
  RENEW: 'renew',
} as const;
export type PlaidConnectionFlow = (typeof PlaidConnectionFlow)[keyof typeof PlaidConnectionFlow];

export const PortfolioAnalysisStatus = {
  COMPLETED: 'COMPLETED',
  FAILED: 'FAILED',
  IN_PROGRESS: 'IN_PROGRESS',
} as const;
export type PortfolioAnalysisStatus = (typeof PortfolioAnalysisStatus)[keyof typeof PortfolioAnalysisStatus];

export const PortfolioImportCategory = {
  BROKERS: 'BROKERS',
  EXCHANGES: 'EXCHANGES',
  POPULAR: 'POPULAR',
  WALLETS: 'WALLETS',
} as const;
export type PortfolioImportCategory = (typeof PortfolioImportCategory)[keyof typeof PortfolioImportCategory];

export const PortfolioImportType = {
  CONNECT: 'CONNECT',
  CREATION: 'CREATION',
  UPDATE: 'UPDATE',
} as const;
export type PortfolioImportType = (typeof PortfolioImportType)[keyof typeof PortfolioImportType];

export const PortfolioPerformanceInterval = {
  MONTH: 'month',
} as const;
export type PortfolioPerformanceInterval = (typeof PortfolioPerformanceInterval)[keyof typeof PortfolioPerformanceInterval];

export const ResizeMode = {
  CROP: 'CROP',
  FORCE: 'FORCE',
  PROPORTIONAL: 'PROPORTIONAL',
} as const;
export type ResizeMode = (typeof ResizeMode)[keyof typeof ResizeMode];

export const ScalableErrorCode = {
  AUTHENTICATION_ERROR: 'AUTHENTICATION_ERROR',
  INVALID_EMAIL: 'INVALID_EMAIL',
  NO_ERROR: 'NO_ERROR',
  SESSION_EXPIRED: 'SESSION_EXPIRED',
  TWO_FA_EXPIRED: 'TWO_FA_EXPIRED',
  TWO_FA_VALIDATION: 'TWO_FA_VALIDATION',
  UNEXPECTED_ERROR: 'UNEXPECTED_ERROR',
  WEBFORM_ALREADY_USED: 'WEBFORM_ALREADY_USED',
  WEBFORM_NOT_FOUND: 'WEBFORM_NOT_FOUND',
} as const;
export type ScalableErrorCode = (typeof ScalableErrorCode)[keyof typeof ScalableErrorCode];

export const SourcePlatform = {
  ANDROID: 'android',
  IOS: 'ios',
  WEB: 'web',
} as const;
export type SourcePlatform = (typeof SourcePlatform)[keyof typeof SourcePlatform];

export const SystemActivityType = {
  ADD_WATCHLIST: 'ADD_WATCHLIST',
  REMOVE_WATCHLIST: 'REMOVE_WATCHLIST',
  SELL_TRANSACTION: 'SELL_TRANSACTION',
  BUY_TRANSACTION: 'BUY_TRANSACTION',
} as const;
export type SystemActivityType = (typeof SystemActivityType)[keyof typeof SystemActivityType];

export const TopMoversOrdering = {
  TOP_GAINERS: 'TOP_GAINERS',
  TOP_LOSERS: 'TOP_LOSERS',
} as const;
export type TopMoversOrdering = (typeof TopMoversOrdering)[keyof typeof TopMoversOrdering];

export const TradeRepublicErrorCode = {
  AUTHENTICATION_ERROR: 'AUTHENTICATION_ERROR',
  INVALID_PHONE: 'INVALID_PHONE',
  INVALID_PIN: 'INVALID_PIN',
  INVALID_TAN: 'INVALID_TAN',
  LOGIN_EXPIRED: 'LOGIN_EXPIRED',
  NO_ERROR: 'NO_ERROR',
  TOO_MANY_LOGINS: 'TOO_MANY_LOGINS',
} as const;
export type TradeRepublicErrorCode = (typeof TradeRepublicErrorCode)[keyof typeof TradeRepublicErrorCode];

export const TranslatedContentType = {
  DELTA: 'delta',
  HTML: 'html',
  TEXT: 'text',
} as const;
export type TranslatedContentType = (typeof TranslatedContentType)[keyof typeof TranslatedContentType];

export const TwoFaStatus = {
  DENY: 'DENY',
  PENDING: 'PENDING',
  SUCCESS: 'SUCCESS',
  TIMEOUT: 'TIMEOUT',
} as const;
export type TwoFaStatus = (typeof TwoFaStatus)[keyof typeof TwoFaStatus];

export const UserLanding = {
  DASHBOARD: 'DASHBOARD',
  FEED: 'FEED',
  WATCHLIST: 'WATCHLIST',
} as const;
export type UserLanding = (typeof UserLanding)[keyof typeof UserLanding];

export const WalletType = {
  BITCOIN: 'bitcoin',
  BITCOIN_CASH: 'bitcoin_cash',
  BITCOIN_SV: 'bitcoin_sv',
  DASH: 'dash',
  DOGECOIN: 'dogecoin',
  ECASH: 'ecash',
  ETHEREUM: 'ethereum',
  GROESTLCOIN: 'groestlcoin',
  LITECOIN: 'litecoin',
  ZCASH: 'zcash',
} as const;
export type WalletType = (typeof WalletType)[keyof typeof WalletType];

export const WebformStatus = {
  COMPLETED: 'completed',
  CREATED: 'created',
  FAILED: 'failed',
} as const;
export type WebformStatus = (typeof WebformStatus)[keyof typeof WebformStatus];
