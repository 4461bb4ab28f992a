import type { DocumentNode } from '@apollo/client';
import { getRootFields } from './root-fields';

/** A request fails after so many milliseconds in which no part of its answer arrived. */
export const USUAL_TIME_LIMIT = 20_000;
export const LONG_TIME_LIMIT = 180_000;

/**
 * Fields that may take minutes: the API waits for a broker, or works through a whole portfolio.
 * Fields that only read what is stored don't belong here, because their screens stay empty until
 * the request fails.
 */
export const SLOW_FIELDS: ReadonlySet<string> = new Set([
  // Signing in at brokers
  'confirm2FAByWebformTradeRepublic',
  'loginBitpanda',
  'loginByConnectionScalable',
  'loginByConnectionWebformTradeRepublic',
  'loginByWebformTradeRepublic',
  'loginScalable',
  'resend2FAByWebformTradeRepublic',
  'validate2FAScalable',
  // Connections
  'bindDashboard',
  'createBinanceConnection',
  'createCoinbaseConnection',
  'createFlanksConnection',
  'createOpenbankingConnection',
  'createPlaidConnection',
  'createWalletConnection',
  'deleteAdapterConnection',
  'getOpenbankingBankAccounts',
  'updateAdapterConnection',
  'updateOpenbankingConnection',
  // Imports
  'checkDuplicatesTransactions',
  'importTransactions',
  'parseBrokerStatement',
  // Portfolios
  'createAnalysis',
  'getAggregatedDashboard',
  'getAggregatedDashboardDividends',
  'getBenchmark',
  'getDashboard',
  'getDashboardAggregatedTimeSeries',
  'getDashboardDividends',
  'getDashboardTimeSeries',
  'getPortfolioPerformance',
  'getSharedAggregatedDashboard',
  'getSharedAggregatedDashboardDividends',
  'getSharedAggregatedDashboardTimeSeries',
]);

export const getTimeLimit = (operation: DocumentNode) =>
  getRootFields(operation).some((field) => SLOW_FIELDS.has(field))
    ? LONG_TIME_LIMIT
    : USUAL_TIME_LIMIT;
