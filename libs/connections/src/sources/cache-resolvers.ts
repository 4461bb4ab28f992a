import { excludeQueryVariables } from '@korvane/gql';
import {
  type CacheResolvers,
  countHoles,
  mergeCacheResolvers,
  type Reference,
} from '@korvane/query';
import { buildHasMoreKey, hasMore } from './has-more';

export const getPortfolioImportOptionsKeyArgs =
  excludeQueryVariables('getPortfolioImportOptions', ['limit', 'page']) || [];

type Sources = readonly Reference[];
type Feature = Reference & { type?: string };

/** Cache rules for the list of providers and its pages. */
export const searchCacheResolvers: CacheResolvers = {
  queries: {
    getPortfolioImportOptions: {
      keyArgs: getPortfolioImportOptionsKeyArgs,
      merge(existing: Sources = [], incoming: Sources | null, options) {
        const { args } = options;
        const received = (incoming?.length ?? 0) + countHoles(options);
        const isFull = Boolean(args?.limit) && received >= args?.limit;
        hasMore({ ...hasMore(), [buildHasMoreKey(args)]: isFull ? args?.page + 1 : 0 });
        return args?.page === 1 ? incoming : [...existing, ...(incoming ?? [])];
      },
    },
    getPortfolioImportOption: {
      keyArgs: ['slug'],
      /** Reads the provider from a loaded list, which has most of its fields. */
      read(existing, { args, canRead, toReference }) {
        const listed = toReference({ __typename: 'PortfolioImportOption', slug: args?.slug });
        return canRead(listed) ? listed : existing;
      },
    },
  },
  types: {
    PortfolioImportOption: {
      keyFields: ['slug'],
      merge: true,
      fields: {
        features: {
          /** Keeps fields that the list doesn't contain. */
          merge: (existing: readonly Feature[] = [], incoming: readonly Feature[], options) =>
            incoming.map((feature) => {
              const type = options.readField('type', feature);
              const known = existing.find((other) => options.readField('type', other) === type);
              return known ? options.mergeObjects(known, feature) : feature;
            }),
        },
      },
    },
  },
};

export const sharedCacheResolvers: CacheResolvers = {
  // The API may number the connections of each type separately.
  types: { AdapterConnection: { keyFields: ['id', 'type'], merge: true } },
};

export const cacheResolvers = mergeCacheResolvers(sharedCacheResolvers, searchCacheResolvers);
