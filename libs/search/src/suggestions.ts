/*
 * Fetches suggestions for instruments, profiles and hashtags with plain async functions that get
 * the client from their caller. They resolve to the same shape, an object whose `response` is
 * undefined when no data came. An empty text in the instrument search leads to the popular
 * instruments instead, the only query here that may be answered from the cache.
 */
import type { QueryClient } from '@korvane/query';
import { SEARCH_INSTRUMENTS } from './documents/search';
import { GET_HASHTAG_SUGGESTIONS, GET_PROFILE_SUGGESTIONS } from './documents/suggestions';
import { GET_MOST_SEARCHED } from './documents/top-lists';
import { groupMostSearched } from './use-most-searched';

type Variables = { search: string; limit: number; offset?: number };

/** Doesn't use the cache, because it would return all pages that it knows instead of one. */
const ONE_PAGE = { fetchPolicy: 'no-cache', errorPolicy: 'all' } as const;

/**
 * Suggests instruments for a mention. Before the user has typed anything, these are the popular
 * ones.
 */
export const searchInstrumentsSuggestions = async (
  client: QueryClient,
  { search, ...page }: Variables,
) => {
  if (!search) return getTopInstruments(client, page.limit);
  const { data } = await client.query(SEARCH_INSTRUMENTS, {
    variables: { ...page, text: search },
    ...ONE_PAGE,
  });
  return { response: data?.response };
};

const getTopInstruments = async (client: QueryClient, limit: number) => {
  const { data } = await client.query(GET_MOST_SEARCHED, { fetchPolicy: 'cache-first' });
  const { stock = [], crypto = [], etf = [] } = groupMostSearched(data, limit);
  // The cut comes after joining, so earlier groups win: with a limit of 5, five stocks leave no
  // room, while three stocks leave two places for crypto.
  const results = [...stock, ...crypto, ...etf].slice(0, limit);
  // `count` is the number of items returned here, not a total on the server.
  return { response: results.length > 0 ? { results, count: results.length } : undefined };
};

export const searchProfilesSuggestions = async (client: QueryClient, variables: Variables) => {
  const { data } = await client.query(GET_PROFILE_SUGGESTIONS, { variables, ...ONE_PAGE });
  return { response: data?.response };
};

export const searchHashtagSuggestions = async (client: QueryClient, variables: Variables) => {
  const { data } = await client.query(GET_HASHTAG_SUGGESTIONS, { variables, ...ONE_PAGE });
  return { response: data?.response };
};
