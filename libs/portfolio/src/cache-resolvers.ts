import { excludeQueryVariables } from '@korvane/gql';
import {
  type CacheResolvers,
  type FieldPolicy,
  getBaseDeleteResolver,
  getBasePaginator,
  mergeCacheResolvers,
  numberFields,
  type QueryClientCache,
  type Reference,
} from '@korvane/query';
import { rememberChange } from './transactions/remembered-transactions';

/** Null if the list was last requested by a guest. */
type Portfolios = Reference[] | null;

const REPLACED = { merge: false } as const;

const deleteDashboard = getBaseDeleteResolver('Dashboard');

const dashboardCacheResolvers: CacheResolvers = {
  queries: {
    getDashboardIntradayPerformance: REPLACED,
    getAggregatedDashboardIntradayPerformance: REPLACED,
    getSharedAggregatedDashboardIntradayPerformance: REPLACED,
  },
  mutations: {
    createDashboard: {
      /** Adds the new portfolio to the list before the list is loaded again. */
      merge(_, incoming, { cache }) {
        (cache as QueryClientCache).safeQueryModify({
          fields: { getDashboards: (list: Portfolios) => list && [...list, incoming] },
        });
        return incoming;
      },
    },
    deleteDashboard: {
      merge(existing, incoming, options) {
        const { args, cache } = options;
        const id = cache.identify({ __typename: 'Dashboard', ...args });
        (cache as QueryClientCache).safeQueryModify({
          fields: {
            getDashboards: (list: Portfolios) => list?.filter(({ __ref }) => __ref !== id) ?? null,
          },
        });
        return deleteDashboard(existing, incoming, options);
      },
    },
    updateDashboard: {
      /** Moves the portfolio in the cached list if it gets a new place. */
      merge(_, incoming, { args, cache }) {
        const order: unknown = args?.payload?.order;
        if (typeof order === 'number') {
          (cache as QueryClientCache).safeQueryModify({
            fields: {
              getDashboards(list: Portfolios) {
                if (!list) return list;
                const rest = list.filter(({ __ref }) => __ref !== incoming.__ref);
                return [...rest.slice(0, order), incoming, ...rest.slice(order)];
              },
            },
          });
        }
        return incoming;
      },
    },
  },
  types: {
    AggregatedDashboard: { fields: { positions: REPLACED } },
    Analysis: {
      /**
       * An analysis has no id, and one query loads only some of its fields. Answers are merged only
       * if they are about the same analysis.
       */
      merge(existing, incoming, { mergeObjects, readField }) {
        const isSame =
          existing &&
          ['created_at', 'status'].every(
            (field) => readField(field, existing) === readField(field, incoming),
          );
        return isSame ? mergeObjects(existing, incoming) : incoming;
      },
    },
    Dashboard: { keyFields: ['uuid'], merge: true },
  },
};

/** Joins all pages of a list. Each combination of filters has a list of its own. */
const getPages = (query: string): FieldPolicy => ({
  keyArgs: excludeQueryVariables(query, ['offset', 'limit']),
  merge: getBasePaginator({ uniqBy: '__ref' }),
});

const transactionCacheResolvers: CacheResolvers = {
  queries: {
    getDashboardTransactions: getPages('getDashboardTransactions'),
    getDashboardAggregatedTransactions: getPages('getDashboardAggregatedTransactions'),
  },
  mutations: {
    updateTransaction: {
      merge(_, incoming, { args, cache }) {
        rememberChange(args?.id, args?.payload, cache as QueryClientCache);
        return incoming;
      },
    },
  },
  types: {
    Transaction: {
      keyFields: ['id'],
      merge: true,
      fields: numberFields('costs', 'price', 'taxes', 'units'),
    },
    // The API has no field `hasMore`. It's set when pages are joined.
    TransactionListResponse: {
      fields: { hasMore: (stored = null) => stored, results: REPLACED },
    },
  },
};

export const cacheResolvers = mergeCacheResolvers(
  dashboardCacheResolvers,
  transactionCacheResolvers,
);
