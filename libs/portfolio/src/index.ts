export type {
  AllocationGroup,
  AllocationPosition,
} from './allocation/breakdown';
export { useDashboardBreakdown } from './allocation/use-dashboard-breakdown';
export { cacheResolvers } from './cache-resolvers';
export { updatePositionsValue, updatePositionValue } from './calculation/live-prices';
export { getMonths, getQuarters, getQuotePeriods, getYears } from './calculation/periods';
export { getRecalculatedDashboard, Portfolio } from './calculation/portfolio';
export {
  getAllPositions,
  getPositionReturns,
  getPositionsWithEod,
  getRatioBasedPositions,
} from './calculation/positions';
export {
  getAbsoluteReturn,
  getPortfolioAllTimeReturns,
  getPortfolioReturnsWithTimeseries,
  getRelativeReturn,
  getTotalReturn,
} from './calculation/returns';
export {
  useDashboardAggregation,
  useDashboardAggregationChange,
} from './changes/use-dashboard-aggregation';
export { useDashboardDeletion } from './changes/use-dashboard-deletion';
export { useDashboardTaxAllowance } from './changes/use-dashboard-tax-allowance';
export { useDashboardTaxRate } from './changes/use-dashboard-tax-rate';
export { useDashboardUpdate } from './changes/use-dashboard-update';
export { usePortfolioRename } from './changes/use-portfolio-rename';
export { usePortfolioReorder } from './changes/use-portfolio-reorder';
export {
  type AdjustedPoint,
  getAdjustedTimeseries,
  getPointedItemReturn,
} from './chart/adjusted-timeseries';
export { beginPage } from './chart/begin-page';
export {
  type DashboardChart,
  getDashboardReturn,
  useDashboardReturn,
  useTimeseriesLiveValue,
} from './chart/live-figures';
export { useDashboardTimeseries } from './chart/use-dashboard-timeseries';
export {
  getDeleteConnectionLocale,
  isInitialFlanksConnection,
  isSyncing,
  useDashboardConnection,
  useIsConnectionSyncing,
} from './connection';
export {
  CREATE_ANALYSIS,
  GET_ANALYSIS,
  GET_ANALYSIS_INFO,
  GET_HAS_ANALYSIS,
} from './documents/analysis';
export { GET_AGGREGATED_DASHBOARD } from './documents/contents';
export {
  CONNECTION_OVERVIEW,
  DASHBOARD_OVERVIEW,
  GET_DASHBOARDS,
  GET_DASHBOARDS_META,
} from './documents/dashboards';
export {
  GET_AGGREGATED_DASHBOARD_DIVIDENDS,
  GET_DASHBOARD_DIVIDENDS,
} from './documents/dividends';
export { GET_PORTFOLIO_PERFORMANCE } from './documents/performance';
export {
  BASE_POSITION,
  GET_DASHBOARD_FOR_INSTRUMENT_SELECT,
  GET_DASHBOARD_POSITION_BY_INSTRUMENT,
  INTRADAY_PERFORMANCE,
} from './documents/positions';
export { SHARE_DASHBOARD } from './documents/sharing';
export {
  CREATE_TRANSACTION,
  DELETE_ALL_TRANSACTIONS,
  DELETE_DASHBOARD_TRANSACTIONS,
  DELETE_TRANSACTION,
  GET_AGGREGATED_DASHBOARD_TRANSACTIONS,
  GET_BOND_FUNDAMENTALS,
  GET_DASHBOARD_TRANSACTIONS,
  GET_DASHBOARD_TRANSACTIONS_COUNT,
  GET_PRICE_AT,
  TRANSACTION,
  TRANSACTION_EVENT_PARAMS,
  UPDATE_TRANSACTION,
} from './documents/transactions';
export { getDashboardEventParams, getSharedDashboardEventParams } from './event-params';
export { DIVIDENDS_CONTEXT, getDividendsQuery } from './fetching/dividends-query';
export {
  type DashboardEntry,
  getDashboards,
  getFirstDashboard,
  getFirstNotSampleDashboardUuid,
  hasNotSampleDashboard,
  MINIMAL_COUNT_OF_DASHBOARDS_TO_AGGREGATE,
  prefetchDashboards,
} from './list/dashboards';
export { refreshPortfolios } from './list/refresh-portfolios';
export { useSelectLastDashboard } from './list/selection';
export { useConfirmedDashboardDeletion } from './list/use-confirmed-dashboard-deletion';
export { useCreateDashboard } from './list/use-create-dashboard';
export { reserveDashboard, useCreateDashboardOnce } from './list/use-create-dashboard-once';
export {
  useDashboardHardRefresh,
  useDashboardRefetch,
  useLookAgain,
  useRefreshPortfolios,
  useReloadDashboard,
  useUpToDateDashboard,
} from './list/use-dashboard-refetch';
export {
  useCachedDashboard,
  useDashboards,
  useDashboardsWithoutAggregated,
} from './list/use-dashboards';
export { createUseSubscriptions } from './live/create-use-subscriptions';
export { createBaseDashboardSubscription } from './live/watch-dashboard';
export type { BreakdownRow, BreakdownSection } from './performance/breakdown-sections';
export { build as buildPerformance } from './performance/build';
export { fetchPerformance } from './performance/fetch-performance';
export { updateTimeseries as updatePerformanceTimeseries } from './performance/live-performance';
export {
  type PerformancePeriod,
  type PerformanceTree,
  stubYearPerformance,
} from './performance/performance-tree';
export { useDashboardPerformance } from './performance/use-dashboard-performance';
export {
  useDashboardPerformanceDetailed,
  useDashboardPerformancePreview,
} from './performance/use-dashboard-performance-periods';
export {
  defaultContext,
  PortfolioContext,
  PortfolioContextProvider,
  useComputedContext,
  usePortfolioContext,
} from './portfolio-context';
export {
  AGGREGATED,
  createActivityDashboardData,
  getCodeFromLink,
  isAggregated,
  isConnectedDashboard,
  isObDashboard,
  isShared,
  isSharedAggregated,
  isSharedCovered,
  isSharedDashboard,
} from './record/dashboard-key';
export {
  AGGREGATED_DASHBOARD_OVERVIEW,
  type DashboardOverview,
  defaultDashboardOverview,
} from './record/dashboard-overview';
export {
  DashboardFields,
  defaultDashboard,
  type SplitRow,
  type TransactionRow,
  type TransactionsPage,
} from './record/dashboard-record';
export { defaultPosition, type Position } from './record/position';
export {
  getFilteredPositions,
  getFirstInvestingDate,
  getNonNullishPositions,
  getPositionAmount,
  getPositionsByRatio,
  getShortAssetLocale,
  getTotalPositionsValue,
} from './record/position-lists';
export {
  shareDashboard,
  useGetAggregatedCode,
  useGetSharedDashboardCode,
  useShareDashboard,
  useSharedDashboardViewsCount,
} from './sharing';
export {
  getPartiallySoldPercent,
  getPartiallySoldRatio,
  getSoldPositionDaysHold,
  type SoldPositionsGroup,
  useDashboardSoldPositions,
} from './sold-positions';
export {
  getBaseDashboard,
  getTimeseries,
  getTransactions,
  select,
  setCoveredByUser,
  setPortfolio,
  setSharedDashboard,
  switchPeriod,
} from './store/actions';
export {
  getDashboardKindById,
  getDashboardOverview,
  useDashboardOverviewField,
} from './store/cached-overview';
export { createDashboardSlice } from './store/dashboard-slice';
export {
  DASHBOARD_REDUCER_KEY,
  type DashboardState,
  getDashboard,
  initialDashboardState,
} from './store/dashboard-state';
export {
  useCoveredPortfolio,
  useDashboard,
  useDashboardISINS,
  useHasCryptoPositions,
  useHasIntradayDataPositions,
  useHasPositions,
  useInvalidPositionsCount,
  usePosition,
  usePositionOrder,
  useSelectedDashboard,
  useSharedCoveredDashboard,
} from './store/selectors';
export {
  fetchTransactions,
  fetchTransactionsOf,
  fetchTransactionsPage,
  getTransactionsQuery,
  handleTransactionsResponse,
  type TransactionsFetchResult,
  type TransactionsRequest,
} from './transactions/fetch-transactions';
export { getGroupedTransactionSections, getOrderedTransactions } from './transactions/ordering';
export { getLatestTransaction } from './transactions/remembered-transactions';
export { getSplits, getSplitsFromPositions } from './transactions/splits';
export {
  formatRatio,
  formatToNonGroupingCurrency,
  getTransactionDay,
  getTransactionMonth,
  INTERNAL_NUMBER_LOCALE,
} from './transactions/texts';
export { useGetTransactionsCount, useTransactions } from './transactions/use-transactions';
export {
  Asset,
  AssetClass,
  BREAKDOWN_RECALCULATE_INTERVAL,
  BreakdownType,
  BreakdownType as DashboardBreakdownType,
  Region,
} from './vocabulary/breakdowns';
export {
  BASE_PORTFOLIO_ONBOARDING_STEPS,
  PortfolioOnboardingStep,
} from './vocabulary/onboarding-steps';
export { TIMESPAN_FILTER_LOCALES } from './vocabulary/return-periods';
export { SortingFilters, SortingOrder } from './vocabulary/sorting';
export {
  ALL,
  BOND_TRANSACTION_TYPES,
  CASH_TRANSACTION_TYPES,
  COMMON_TRANSACTION_TYPES,
  CRYPTO_TRANSACTION_TYPES,
  DEFAULT_TRANSACTION_LIMIT,
  DestinationType,
  ESTATE_TRANSACTION_TYPES,
  FILTER_VALUES,
  HOLDING_TRANSACTION_TYPES,
  INSURANCE_TRANSACTION_TYPES,
  NFT_TRANSACTION_TYPES,
  OTHER_TRANSACTION_TYPES,
  OVERVIEW_LIMIT,
  P2P_TRANSACTION_TYPES,
  STOCK_TRANSACTION_TYPES,
  TRANSACTION_FILTERS,
  TRANSACTION_FORM_CATEGORIES,
  TRANSACTION_FORM_STOCK_CATEGORIES,
  TRANSACTION_TEXT_KEY,
  TRANSACTION_TYPES_WITH_RESTRICTIONS,
  TRANSACTIONS_DICTIONARY,
  TransactionDescriptionMap,
  type TransactionFilter,
  TransactionSource,
} from './vocabulary/transactions';
