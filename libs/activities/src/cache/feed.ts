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
      /** The feed of the same answer is joined next, and places them. */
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
        // A page that failed takes nothing away.
        if (!incoming) return options.args?.offset ? existing : incoming;
        if (isLatePage(existing, options.args)) return existing;
        const received: readonly Reference[] = incoming.results ?? [];
        const state = { ...getListState(existing, received.length, options.args), collapsed: 0 };
        // A refetch hides what is held, to begin anew; but in the background nothing begins.
        const list = existing ?? options.existingData;
        const held: readonly Reference[] = list?.results?.filter(options.canRead) ?? [];
        // Where there is nothing to read, or nothing any more, nobody loses a place.
        if (options.variables?.fromBackground && held.length > 0 && received.length > 0) {
          const known = new Set(held.map(({ __ref }) => __ref));
          const collapsed = received.filter(({ __ref }) => !known.has(__ref)).length;
          return { ...incoming, ...state, end: list?.end, results: held, collapsed };
        }
        const results = placeAds(existing?.results ?? [], received, options);
        return { ...joinPages(existing, { ...incoming, results }, options), ...state };
      },
    },
  },
} satisfies CacheResolvers;

/** The page with advertisements in it, if there are any and the question wanted them. */
const placeAds = (
  held: readonly Reference[],
  page: readonly Reference[],
  { args, cache, canRead, readField, toReference, variables }: FieldFunctionOptions,
) => {
  if (variables?.skipAds) return page;
  const shown = isNextPage({ args, variables }) ? held.filter(canRead) : [];
  const known = new Set(shown.map(({ __ref }) => __ref));
  // An advertisement may come again; where it stands, the next ones count on it.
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
