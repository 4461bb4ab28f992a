/*
 * Checks which arguments remain to separate cache entries once some are excluded, using the
 * generated operations instead of a stub. The order there matters, because `toEqual` compares
 * arrays by position.
 */
import { excludeQueryVariables, getQueryVariables } from './query-variables';

// An empty rest is expected as false, also for `toString`, which objects inherit but the
// operations don't hold as a key of their own.
test.each([
  ['getNotifications', ['limit', 'offset'], ['read', 'viewed']],
  ['getFollowSuggestions', ['offset', 'limit'], ['languages']],
  ['getPortfolioImportOptions', ['page', 'limit'], ['category', 'location', 'search', 'type']],
  [
    'getDashboardAggregatedTransactions',
    ['offset', 'limit'],
    ['isin', 'isin__in', 'transaction_type', 'transaction_type__in'],
  ],
  ['searchInstruments', ['unknown'], ['categories', 'category', 'limit', 'offset', 'text']],
  ['getADCampaigns', ['offset', 'limit', 'session'], false],
  ['getWatchlistItems', ['payload'], false],
  ['getDashboards', [], false],
  ['createDashboard', [], false],
  ['toString', [], false],
])('the arguments of %s without %j are %j', (field, excluded, rest) => {
  expect(excludeQueryVariables(field, excluded)).toEqual(rest);
});

test('a field that isn’t a query has no variables', () => {
  expect(getQueryVariables('createDashboard')).toEqual([]);
});
