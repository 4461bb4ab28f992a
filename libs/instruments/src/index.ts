export {
  type BenchmarkQuotes,
  type ComparisonPoint,
  getBenchmarkingQuotes,
  getItemsWithReturn,
} from './benchmarking/comparison';
export {
  type BenchmarkInstrument,
  type BenchmarkItem,
  type BenchmarkRecord,
  getInitialItemsState,
  getUpdatedItems,
  ITEMS_LIMIT,
  isPortfolio,
} from './benchmarking/items';
export { useBenchmarking } from './benchmarking/use-benchmarking';
export { instrumentsCacheResolvers } from './cache-resolvers';
export { getDividendsLastPayoutDate } from './details/dividends-last-payout-date';
export { handleGetValidCategory, useTSafeInstrumentCategory } from './details/instrument-category';
export { getPriceFacts } from './details/price-facts';
export { CommunityTopField, useCommunityTop } from './details/use-community-top';
export {
  FORECASTING_QUERY_VARIABLES,
  prefetchInstrumentDetails,
  useInstrumentDetails,
} from './details/use-instrument-details';
export { useInstrumentNotification } from './details/use-instrument-notification';
export { useKnownInstrument } from './details/use-known-instrument';
export { useRatingUp } from './details/use-rating-up';
export {
  BASE_DIVIDEND,
  BASE_HOLDING,
  GET_INSTRUMENT_DETAILS_QUERY,
  GET_TIMESERIES_QUERY,
} from './documents/details';
export {
  BASE_INSTRUMENT,
  INSTRUMENT_PRICES,
  INSTRUMENT_VALUES,
  INSTRUMENT_WITH_EOD,
} from './documents/fragments';
export {
  CREATE_NOTIFICATION_INSTRUMENT,
  DELETE_NOTIFICATION_INSTRUMENT,
  GET_INSTRUMENT_NOTIFIED,
} from './documents/notifications';
export { type AnalystRating, AnalystRecommendationType } from './fundamentals/analyst-ratings';
export { type FundShare, UNNAMED_SHARE } from './fundamentals/breakdowns';
export type { SupplyFigures } from './fundamentals/crypto';
export type { InstrumentField } from './fundamentals/field';
export type { FinancialSpan, FinancialSpans } from './fundamentals/spans';
export { useAnalystRatings } from './fundamentals/use-analyst-ratings';
export { useFinancials } from './fundamentals/use-financials';
export { useEtfBreakdown, useMutualFundBreakdown } from './fundamentals/use-fund';
export { useInformation, useLocalizeSector } from './fundamentals/use-information';
export { PricingContext, PricingProvider, usePricing } from './quotes/PricingProvider';
export { Pricing, type Quote, type QuoteListener } from './quotes/pricing';
export { usePriceSubscription } from './quotes/use-price-subscription';
export {
  formatBerlinTime,
  getBerlinDay,
  MINUTE,
  setBerlinTime,
} from './renewal/berlin-time';
export { renewInstruments } from './renewal/renew-instruments';
export { useNewDay } from './renewal/use-new-day';
export { getDispersedTimeseries, getYAxisDomain } from './timeseries/chart-data';
export { createUseLiveItem } from './timeseries/create-use-live-item';
export { getPollIntervalByPeriod, PERIODS, PERIODS_OPTIONS } from './timeseries/periods';
export {
  prefetchAllTimeseries,
  prefetchTimeseries,
  useGetTimeseriesQuery,
} from './timeseries/use-get-timeseries-query';
export { useQueryErrorRefetch } from './timeseries/use-query-error-refetch';
export { useReturnsCalculation } from './timeseries/use-returns-calculation';
export { useTimeseries } from './timeseries/use-timeseries';
export { useTimeseriesAutoRefetch } from './timeseries/use-timeseries-auto-refetch';
export { useTimeseriesPeriods } from './timeseries/use-timeseries-periods';
export { useInstrumentViewTracker } from './view-tracking/use-instrument-view-tracker';
export {
  getAssetLocale,
  getAssetLocKey,
  getMappedAssetName,
  isSupportedAsset,
} from './vocabulary/asset-locales';
export {
  CUSTOM_INSTRUMENT_CATEGORIES,
  getCategoryLocaleKey,
  INSTRUMENT_CATEGORIES,
  is,
  isInstrumentCategory,
} from './vocabulary/categories';
export { DEFAULT_INSTRUMENT } from './vocabulary/default-instrument';
export { formatPrice } from './vocabulary/format-price';
export {
  fundamentalsIs,
  getInstrumentOriginalCurrency,
  type InstrumentDetails,
  paysDividends,
} from './vocabulary/fundamentals';
export { getInstrumentName, getMetaText } from './vocabulary/instrument-texts';
export { fillRatioList } from './vocabulary/ratio-list';
export {
  getInstrumentReturn,
  getInstrumentReturnAbsolute,
  getInstrumentReturnRelative,
  getThreshold,
  type InstrumentReturn,
} from './vocabulary/returns';
export { SECTORS_MAPPING, Sector } from './vocabulary/sectors';
