import { excludeQueryVariables } from '@korvane/gql';
import {
  type ApolloCache,
  type CacheResolvers,
  type FieldFunctionOptions,
  isNextPage,
  type Reference,
} from '@korvane/query';
import { isNotNullish } from '@korvane/utils';
import { getAdvertising } from '../advertising';
import { graphql } from '../generated';
import { getListState, isLatePage, joinPages } from './activities';
import { leaveOutBlocked } from './blocked-authors';

const GET_LOCAL_ADS = graphql(`
  query {
    ads @client
  }
`);

export const feedCacheResolvers = {
  queries: {
    ads: { keyArgs: false, merge: false },
    getADCampaigns: {
      keyArgs: excludeQueryVariables('getADCampaigns', ['limit', 'offset', 'session']),
      /**
       * Stores the codes of the advertisements for the feed of the same answer, which is merged
       * next.
       */
      merge(_, incoming, { cache, readField }) {
        const campaigns: readonly Reference[] | undefined = incoming?.results;
        if (campaigns) {
          const codes = campaigns.map((one) =>
            readField<string>('code', readField<Reference>('activity', one)),
          );
          cache.writeQuery({ query: GET_LOCAL_ADS, data: { ads: codes.filter(isNotNullish) } });
        }
        return incoming;
      },
    },
    getActivityFeed: {
      keyArgs: excludeQueryVariables('getActivityFeed', ['offset', 'limit', 'languages']),
      merge(existing, incoming, options) {
        // A failed page doesn't remove the loaded ones.
        if (!incoming) return options.args?.offset ? existing : incoming;
        if (isLatePage(existing, options.args)) return existing;
        const received: readonly Reference[] = incoming.results ?? [];
        const state = { ...getListState(existing, received, options), collapsed: 0 };
        // For a refetch, `existing` is empty so that the list starts again, but a refetch in the
        // background keeps the list.
        const list = existing ?? options.existingData;
        const held: readonly Reference[] = list?.results?.filter(options.canRead) ?? [];
        // An empty list is replaced, because the reader has no place to lose.
        if (options.variables?.fromBackground && held.length > 0 && received.length > 0) {
          const known = new Set(held.map(({ __ref }) => __ref));
          const collapsed = received.filter(({ __ref }) => !known.has(__ref)).length;
          return { ...incoming, ...state, end: list?.end, results: held, collapsed };
        }
        const results = placeAds(existing?.results ?? [], received, options);
        return { ...joinPages(existing, { ...incoming, results }, options), ...state };
      },
      read: (list, options) => leaveOutBlocked(list, options),
    },
  },
} satisfies CacheResolvers;

/** Inserts advertisements into a page, if there are any and the query asked for them. */
const placeAds = (
  held: readonly Reference[],
  page: readonly Reference[],
  { args, cache, canRead, readField, toReference, variables }: FieldFunctionOptions,
) => {
  if (variables?.skipAds) return page;
  const shown = isNextPage({ args, variables }) ? held.filter(canRead) : [];
  const known = new Set(shown.map(({ __ref }) => __ref));
  // Leaves out advertisements that are already in the list, because later positions depend on
  // theirs.
  const ads = readAds(cache).filter(
    (code) => !known.has(toReference({ __typename: 'Activity', code })?.__ref ?? ''),
  );
  if (ads.length === 0) return page;
  const codes = page
    .filter(({ __ref }) => !known.has(__ref))
    .map((post) => readField<string>('code', post) ?? '');
  return getAdvertising()
    .injectAdsToFeed({ feed: codes, ads, offset: shown.length })
    .map((code) => toReference({ __typename: 'Activity', code }))
    .filter(isNotNullish);
};

const readAds = (cache: ApolloCache) => cache.readQuery({ query: GET_LOCAL_ADS })?.ads ?? [];
