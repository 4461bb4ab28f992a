export { GET_DIVIDEND_YIELDS } from './documents';
export { STD_DEV } from './forecast/growth-rates';
export { useDividendsForecast } from './forecast/use-dividends-forecast';
export { getFormattedValue } from './get-formatted-value';
export { DividendType, InsightsCore } from './insights/core';
export { DividendsGroupBuilder } from './insights/group-dividends';
export { YieldsGroupBuilder } from './insights/group-yields';
export { useInstrumentDividendsInsights } from './instrument/use-instrument-dividends-insights';
export { useInstrumentDividendsKpis } from './instrument/use-instrument-dividends-kpis';
export {
  CAGR_PERIOD,
  CAGR_PERIOD_YEARS,
  CAGR_PERIODS,
  getAnnualizedYield,
  getAnnualizedYOC,
  getCAGR,
  getEdgeValues,
  getPaidTotals,
  getRatio,
  getTtmYield,
  getTtmYOC,
} from './key-figures';
export {
  getNetAmount,
  isPaidDividend,
  isPaidDividends,
  type Payment,
  safeDivide,
} from './payment';
export {
  type DashboardDividend,
  type DividendsInsights,
  type InsightDividend,
  insightsComputations,
} from './portfolio/insights';
export { type DividendsKpis, DividendsKpiType, getKPIS } from './portfolio/kpis';
export {
  fetchDashboardDividends,
  useDashboardDividends,
} from './portfolio/use-dashboard-dividends';
export { useDashboardDividendsInsights } from './portfolio/use-dashboard-dividends-insights';
export { useDashboardDividendsKpis } from './portfolio/use-dashboard-dividends-kpis';
export { prefetchYields, useGetYields } from './use-yields';
