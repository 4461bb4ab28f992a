/*
 * Tests the search library through its public exports against answers that the tests give by hand.
 * A hook or function sends a request, the test waits until it appears in waiting, and only then
 * answers it, so the order of answers and failures is under control. setUp provides a new client
 * for each test that sends requests; small builders create the instrument and rating data. Symbols
 * are mostly single letters, which lets a whole list be compared as one string such as AB.
 */
import type { GetMostSearchedQuery } from '@korvane/gql';
import { instrumentsCacheResolvers } from '@korvane/instruments';
import { GraphqlClient, gql, QueryClient, QueryProvider } from '@korvane/query';
import { answerRequests, delayAnswers } from '@korvane/testing';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  groupMostSearched,
  mapCategoryResultsToSection,
  mapSearchCategoryToSection,
  SearchCategory,
  SearchSection,
  searchInstrumentsSuggestions,
  useGlobalSearch,
  useInstrumentsDailyTop,
  useSectionSearch,
} from '.';

/**
 * waiting holds the requests in the order they were sent, so waiting[1] is the second one.
 * requests gives access to their variables. The new QueryClient keeps cached results of one test
 * out of the next.
 */
const setUp = () => {
  const { answer, waiting } = delayAnswers();
  const requests = answerRequests(answer);
  const cacheResolvers = instrumentsCacheResolvers;
  const client = new QueryClient(new GraphqlClient('/', { cacheResolvers }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryProvider queryClient={client}>{children}</QueryProvider>
  );
  return { client, requests, waiting, wrapper };
};

const describeInstrument = (symbol: string) => ({
  category: 'stock',
  logo: null,
  logo_dark: null,
  name: symbol,
  short_name: symbol,
  symbol,
  ticker: null,
});
const find = (...symbols: string[]) =>
  symbols.map((symbol) => {
    // The InstrumentSearch fragment does not select name, so it is removed to match the shape of a
    // real answer.
    const { name: _, ...found } = describeInstrument(symbol);
    return { __typename: 'InstrumentSearch', ...found };
  });
const getSymbols = (instruments: readonly { symbol: string }[]) =>
  instruments.map(({ symbol }) => symbol).join('');

test('shows only results for the newest text, whatever the order of the answers is', async () => {
  const { requests, waiting, wrapper } = setUp();
  const sections = [SearchSection.INSTRUMENTS];
  const { result } = renderHook(() => useGlobalSearch({ sections, debounceMs: 20 }), { wrapper });
  const show = () => getSymbols(result.current.searchResults.instruments);
  const type = (...texts: string[]) => {
    for (const text of texts) act(() => result.current.handleSearchInput(text));
  };
  const answerTo = (place: number, ...symbols: string[]) =>
    act(async () =>
      waiting[place]?.answer({ data: { searchInstruments: { results: find(...symbols) } } }),
    );

  // The three inputs fall within the 20 ms debounce, so only apple is sent.
  type('a', 'ap', 'apple');
  expect(result.current.searchLoading).toBe(true);
  await waitFor(() => expect(waiting).toHaveLength(1));
  type('tesla');
  await waitFor(() => expect(waiting).toHaveLength(2));
  expect(requests.map(({ variables }) => variables.text)).toEqual(['apple', 'tesla']);
  await answerTo(1, 'T');
  await waitFor(() => expect(show()).toBe('T'));
  // The answer to apple arrives after the one to tesla and must not replace it.
  await answerTo(0, 'A');
  expect(show()).toBe('T');
  expect(result.current).toMatchObject({ searchLoading: false, lastHandledSearchInput: 'tesla' });

  // Old results stay visible while a new text is pending, but clearing the input removes them at
  // once. nestle is replaced before its debounce ends, so the third request belongs to siemens.
  type('nestle');
  expect(show()).toBe('T');
  type('');
  expect(show()).toBe('');
  type('siemens');
  expect(show()).toBe('');
  await waitFor(() => expect(waiting).toHaveLength(3));
  await act(async () => waiting[2]?.answer(new Error('no network')));
  await waitFor(() => expect(result.current.searchError).toBeDefined());
  act(() => result.current.retrySearch());
  await waitFor(() => expect(waiting).toHaveLength(4));
  await answerTo(3, 'S');
  await waitFor(() => expect(show()).toBe('S'));
  expect(result.current.searchError).toBeUndefined();
});

test('results without people, who could not be searched, are completed when the user is back', async () => {
  const { waiting, wrapper } = setUp();
  const sections = [SearchSection.INSTRUMENTS, SearchSection.PROFILES];
  const { result } = renderHook(() => useGlobalSearch({ sections, debounceMs: 0 }), { wrapper });
  act(() => result.current.handleSearchInput('apple'));
  await waitFor(() => expect(waiting).toHaveLength(1));
  // A partial answer: instruments succeeded while getProfiles is null with an error on its path.
  // The instruments stay usable, and the online event triggers the second request.
  const data = { searchInstruments: { results: find('A') }, getProfiles: null };
  const errors = [{ message: 'failed', path: ['getProfiles'] }];
  await act(async () => waiting[0]?.answer({ data, errors }));
  await waitFor(() => expect(result.current.searchError).toBeDefined());
  act(() => void dispatchEvent(new Event('online')));
  await waitFor(() => expect(waiting).toHaveLength(2));
  expect(getSymbols(result.current.searchResults.instruments)).toBe('A');
});

test('loads a section page by page, and can repeat a page that failed', async () => {
  const { client, requests, waiting, wrapper } = setUp();
  const section = SearchSection.INSTRUMENTS;
  const { result } = renderHook(() => useSectionSearch({ section, search: 'a', limit: 2 }), {
    wrapper,
  });
  const show = () => getSymbols(result.current.data);
  const answerWith = async (...symbols: string[]) => {
    const response = { count: 3, results: find(...symbols) };
    await act(async () => waiting.at(-1)?.answer({ data: { response } }));
  };
  await waitFor(() => expect(waiting).toHaveLength(1));
  // The first page is still loading, so this call must not request another; the number of requests
  // stays at 1 below.
  act(() => result.current.onEndReached());
  await answerWith('A', 'B');
  await waitFor(() => expect(show()).toBe('AB'));
  expect(waiting).toHaveLength(1);

  act(() => result.current.onEndReached());
  await waitFor(() => expect(waiting).toHaveLength(2));
  // Loading a further page is reported by isFetchMore, not by loading, so a screen can tell it
  // from the first load.
  expect(result.current).toMatchObject({ loading: false, isFetchMore: true });
  await act(async () => waiting[1]?.answer(new Error('no network')));
  await waitFor(() => expect(result.current.retryPage).toBeDefined());
  // Another screen has loaded a newer name.
  const renamed = { __typename: 'InstrumentSearch', symbol: 'A', short_name: 'New' };
  await act(async () => {
    // The id is the type name plus the symbol, the same entry that the first page filled. The hook
    // shows the new name only if it follows the cache, and the failed page can still be repeated
    // afterwards.
    client.getCache().writeFragment({
      id: 'InstrumentSearch:{"symbol":"A"}',
      fragment: gql`fragment Renamed on InstrumentSearch { short_name }`,
      data: renamed,
    });
  });
  await waitFor(() => expect(result.current.data[0]?.short_name).toBe('New'));
  act(() => result.current.retryPage?.());
  await waitFor(() => expect(waiting).toHaveLength(3));
  expect(requests[2]?.variables).toMatchObject({ offset: 2, limit: 2, text: 'a' });
  await answerWith('C');
  await waitFor(() => expect(show()).toBe('ABC'));
  expect(result.current.retryPage).toBeUndefined();
  // All 3 of 3 results are loaded, so reaching the end sends nothing.
  act(() => result.current.onEndReached());
  expect(waiting).toHaveLength(3);
});

const rate = (category: string, ratings: [string, number | null][]) => ({
  __typename: 'DailyRating',
  category,
  items: ratings.map(([symbol, rating]) => ({
    rating,
    instrument: symbol ? { __typename: 'Instrument', ...describeInstrument(symbol) } : null,
  })),
});

test('joins the top lists of several categories, the best first', async () => {
  const { waiting, wrapper } = setUp();
  const { result } = renderHook(
    () => useInstrumentsDailyTop({ categories: ['stock', 'crypto'], limit: 3 }),
    { wrapper },
  );
  await waitFor(() => expect(waiting).toHaveLength(1));
  const groups = [
    rate('stock', [
      ['A', 3],
      ['B', 1],
      ['N', null],
    ]),
    rate('crypto', [
      ['C', 3],
      ['D', 2],
    ]),
  ];
  await act(async () => waiting[0]?.answer({ data: { getDailyRating: groups } }));
  // A and C tie at 3 and keep the order of their groups, D follows with 2, and the limit of 3 cuts
  // off B with 1.
  await waitFor(() => expect(getSymbols(result.current.data)).toBe('ACD'));
});

test('suggests popular instruments for a mention before the user types', async () => {
  const { client, requests, waiting } = setUp();
  // Not awaited yet, because the promise can settle only after the request below is answered.
  const popular = searchInstrumentsSuggestions(client, { search: '', limit: 2 });
  await waitFor(() => expect(waiting).toHaveLength(1));
  const mostSearched = [
    rate('etf', [['E', 9]]),
    rate('index', [['I', 8]]),
    rate('stock', [['S', 1]]),
  ];
  waiting[0]?.answer({ data: { mostSearched } });
  const { response } = await popular;
  // Stock comes before etf although its rating is 1 against 9, so the order follows categories and
  // not ratings. The limit of 2 drops index, and count is the number returned.
  expect(response?.count).toBe(2);
  expect(getSymbols(response?.results ?? [])).toBe('SE');

  for (const [offset, symbols] of [
    [0, 'AB'],
    [2, 'C'],
  ] as const) {
    const found = searchInstrumentsSuggestions(client, { search: 'a', limit: 2, offset });
    await waitFor(() => expect(waiting).toHaveLength(2 + offset / 2));
    expect(requests.at(-1)?.variables).toEqual({ text: 'a', limit: 2, offset });
    waiting.at(-1)?.answer({ data: { response: { count: 3, results: find(...symbols) } } });
    const { response: page } = await found;
    // count is the server's total of 3, not the size of the page.
    expect([page?.count, getSymbols(page?.results ?? [])]).toEqual([3, symbols]);
  }
});

test('groups the most searched instruments by category, up to the limit', () => {
  const mostSearched = [
    rate('stock', [
      ['', 9],
      ['A', 2],
      ['B', 1],
    ]),
    rate('bond', [['C', 1]]),
  ];
  const group = (data: object, limit = 1) => groupMostSearched(data as GetMostSearchedQuery, limit);
  // With limit 1, the row without an instrument is skipped and does not use up the place, so A is
  // kept and B is cut.
  expect(group({ mostSearched })).toMatchObject({
    stock: [{ symbol: 'A', rating: 2 }],
    bond: [{ symbol: 'C' }],
  });
  // Without any data, four categories still get empty lists; bond appears above only because it
  // was rated.
  expect(group({ mostSearched: [] })).toEqual({ stock: [], etf: [], index: [], crypto: [] });
});

test.each([
  ['instruments', 'instruments', ['found']],
  ['profiles', 'profiles', []],
  ['stock', 'instruments', ['popular']],
  ['index', 'instruments', []],
  ['art', 'instruments', []],
])('%s shows results of the section %s: %j', (category, section, expected) => {
  expect(mapSearchCategoryToSection(category)).toBe(section);
  // stock reads its popular list even though it maps to the instruments section. art has an entry
  // too, but its row expects none of it, and index, which has no entry, gives an empty list.
  const mostSearched = { stock: ['popular'], art: ['popular'] };
  const searchResults = { instruments: ['found'] };
  expect(mapCategoryResultsToSection({ category, searchResults, mostSearched })).toEqual(expected);
});

test('all lists of a search screen have different names', () => {
  const names = Object.values(SearchCategory);
  expect(new Set(names).size).toBe(names.length);
});
