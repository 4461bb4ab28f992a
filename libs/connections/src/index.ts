export {
  getConnectionAddress,
  getConnectionName,
  getFormattedConnectionAddress,
} from './connections/connection-names';
export {
  getLastUpdateTime,
  getRequiredAction,
  isOutdated,
  isUpdateAvailable,
  type RequiredAction,
} from './connections/connection-status';
export { createUseConnectionInfo } from './connections/create-use-connection-info';
export { GET_CONNECTION, GET_CONNECTIONS } from './connections/documents';
export { FlowCancelledError, isFlowCancelled } from './connections/flow-cancelled';
export { lookForConnected } from './connections/look-for-connected';
export { multiAccountsEnabled } from './connections/multi-accounts';
export {
  BIND_DASHBOARD_TO_CONNECTION,
  CREATE_CONNECTION,
  GET_OPENBANKING_BANK_ACCOUNTS,
  GET_OPENBANKING_CONNECTION_FORM,
  UPDATE_USER_MULTI_ACCOUNT_FIELD,
} from './connections/open-banking-documents';
export {
  useMarkBannerSessionShown,
  useSessionBannerShownState,
} from './connections/renewal-banner';
export {
  useBankConnectionPrompt,
  useConnectionDataByDashboard,
} from './connections/use-bank-connection-prompt';
export { useBaseFlow } from './connections/use-base-flow';
export { useStartConnectionPolling } from './connections/use-connection-polling';
export { useUpdateOpenBanking, useUpdatePortfolio } from './connections/use-connection-update';
export {
  renewConnections,
  useConnectionDeletion,
  useConnections,
} from './connections/use-connections';
export { useProcessingConnection } from './connections/use-processing-connection';
export {
  defaultContext,
  PortfolioImportContext,
  PortfolioImportContextProvider,
  type PortfolioImportParams,
  usePortfolioImportContext,
} from './context/import-context';
export {
  OpenbankingContext,
  OpenbankingContextProvider,
  useConnectionSuccess,
  useOpenbankingContext,
} from './context/openbanking-context';
export {
  createFlanksOAuthMessage,
  FLANKS_OAUTH_MESSAGE_TYPE,
  FlanksOAuthStatus,
  isFlanksOAuthMessage,
  tryParseFlanksQuery,
} from './flanks/callback';
export { FlanksConnectionFlow, type FlanksPayload } from './flanks/flow';
export { useCompleteFlanksOAuth } from './flanks/use-complete-flanks-oauth';
export { useFlanksController, useFlanksLogger } from './flanks/use-flanks-controller';
export { useBinanceFlow, useCoinbaseFlow } from './keys/use-exchange-flows';
export {
  OPENBANKING_ABORT_URL,
  OPENBANKING_ERROR_URL,
  OPENBANKING_REDIRECT_URL,
} from './open-banking/addresses';
export { useFlowFailure } from './open-banking/use-flow-failure';
export type { BankAccount } from './open-banking/use-ob-accounts-selection';
export {
  createOpenbankingConnection,
  useOBConnectionCreation,
} from './open-banking/use-ob-connection-creation';
export { useOpenbankingForm } from './open-banking/use-openbanking-form';
export { getOBWebFormBannerLocales } from './open-banking/web-form-banner';
export { PLAID_FLOW_MAP, usePlaidController } from './plaid/use-plaid-controller';
export { cacheResolvers } from './sources/cache-resolvers';
export { GET_PORTFOLIO_IMPORT_OPTION, GET_PORTFOLIO_IMPORT_OPTIONS } from './sources/documents';
export {
  BADGE_NAMES,
  type Bic,
  getBics,
  getMappedFeatures,
  getOverview,
  type ImportFeature,
  ImportOptionBadge,
  type ImportOverview,
  isManual,
  isOpenBanking,
  type ListedFeature,
} from './sources/features';
export { getImageBucketUri, getStorageOrigin } from './sources/image-address';
export { useCustomAssetImportOptions } from './sources/use-custom-asset-import-options';
export {
  getPortfolioImportOption,
  usePortfolioImportOption,
} from './sources/use-portfolio-import-option';
export { usePortfolioImportSearch } from './sources/use-portfolio-import-search';
export {
  isDashboardKindWebFormCompatible,
  isSlugWebFormCompatible,
  SLUG_TO_CONNECTION_TYPE,
  WEB_FORM_DASHBOARD_KINDS,
  WEB_FORM_SLUGS,
  WEBVIEW_API_CONNECTION_ROUTE_SERVICE,
  WEBVIEW_WEB_FORM_CONNECTION_ROUTE_SERVICE,
} from './sources/web-form';
export type { TargetPortfolio } from './statements/attempts';
export type { ConvertedTransaction } from './statements/conversion';
export { useTransactionErrorMessage } from './statements/error-message';
export { type FileItem, getFileItem, getFormattedSize } from './statements/file-items';
export { useCreateTransactions } from './statements/use-create-transactions';
export { useFileImport } from './statements/use-file-import';
export { useFinishImport } from './statements/use-finish-import';
export { useImportFiles } from './statements/use-import-files';
export { useImportMethods } from './statements/use-import-methods';
export { useParseBrokerStatement } from './statements/use-parse-broker-statement';
export { ConnectivityTracker, FINAPI_EXTERNAl_ERROR } from './tracker/connectivity-tracker';
export { useConnectivityCancellation } from './tracker/use-connectivity-cancellation';
export { CustomSlug, NO_SOURCE } from './vocabulary/custom-slug';
export { ExchangeSlug, FindableExchangeSlug } from './vocabulary/exchange-slugs';
export {
  ApiConnectionType,
  CONNECTION_NAME,
  ImportFileFormat,
  OptionType,
  PortfolioImportCategoryClient,
  SESSION_VISIBLE_BANNER_SLUGS,
  TRANSACTION_TYPE_SWITCHER,
  WalletSlugByType,
} from './vocabulary/kinds';
export { BANK_NAME_BY_SLUG, BROKER_NAME_SWITCHER } from './vocabulary/names';
export { useDashboardBroker } from './vocabulary/use-dashboard-broker';
export { FindableWalletSlug, WalletSlug } from './vocabulary/wallet-slugs';
export { useWalletsFlow } from './wallets/use-wallets-flow';
export { adjustWalletAddress, WALLET_NAMES } from './wallets/wallet-names';
export { getWebFormStatus } from './web-form/get-web-form-status';
export { tryParseMessage } from './web-form/messages';
export { useCreateWebForm } from './web-form/use-create-web-form';
