export { instrumentsCacheResolvers } from './cache-resolvers';
export { getDividendsLastPayoutDate } from './details/dividends-last-payout-date';
export { handleGetValidCategory, useTSafeInstrumentCategory } from './details/instrument-category';
export { CommunityTopField, useCommunityTop } from './details/use-community-top';
export {
  FORECASTING_QUERY_VARIABLES,
  prefetchInstrumentDetails,
  useInstrumentDetails,
} from './details/use-instrument-details';
export { useInstrumentNotification } from './details/use-instrument-notification';
export { useInstrumentsDailyTop } from './details/use-instruments-daily-top';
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
export { SEARCH_INSTRUMENTS } from './documents/search';
export type { InstrumentSearchFragment } from './generated';
export { PricingContext, PricingProvider, usePricing } from './quotes/PricingProvider';
export { type Listing, Pricing, type Quote, type QuoteListener } from './quotes/pricing';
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
  type TimeseriesPoint,
  useGetTimeseriesQuery,
} from './timeseries/use-get-timeseries-query';
export { useQueryErrorRefetch } from './timeseries/use-query-error-refetch';
export { useReturnsCalculation } from './timeseries/use-returns-calculation';
export { useTimeseries } from './timeseries/use-timeseries';
export { useTimeseriesAutoRefetch } from './timeseries/use-timeseries-auto-refetch';
export { useTimeseriesPeriods } from './timeseries/use-timeseries-periods';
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
export {
  type Fundamentals,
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
