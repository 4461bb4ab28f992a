/*
 * Tests the watchlist hooks against an API whose answers each test releases by hand, which makes
 * the moment between a change and its answer visible. Items are single letters, so a list reads as
 * a string such as 'ABC'. Most tests mount two screens on one cache, one with prices and one
 * without, and expect both to follow each change. A typical test answers the first list, makes a
 * change, checks the screens, and then answers the mutation and the requests that follow from it.
 */
import { instrumentsCacheResolvers } from '@korvane/instruments';
import { mergeCacheResolvers } from '@korvane/query';
import { delayAnswers, type Request } from '@korvane/testing';
import { setUpApi } from '@korvane/testing/client';
import { Analytics, sleep, Toast } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import { marketsCacheResolvers, useGetSharedWatchlistItemsQuery, useWatchlist } from '.';

const currency = 'EUR';
const price = { __typename: 'Price', value: 1, timestamp: '', currency };

const toInstrument = (symbol: string) => ({
  __typename: 'Instrument',
  category: 'stock',
  logo: '',
  logo_dark: '',
  name: symbol,
  short_name: symbol,
  symbol,
  ticker: symbol,
  eodValue: price,
  lastValue: price,
  timeSeries: [],
});

/** The watchlist with these letters as items. It has prices only if the request asks for them. */
const toAnswer = (letters: string, { variables: { extended = true } }: Request) => ({
  data: {
    watchlist: {
      __typename: 'List',
      count: letters.length,
      profile: null,
      results: [...letters].map((isin, order) => ({
        __typename: 'WatchlistItem',
        isin,
        order,
        ...(extended ? { instrument: toInstrument(isin) } : {}),
      })),
    },
  },
});

/** The test sends the answers itself. */
const setUp = <Result,>(useScreens: () => Result, token?: string) => {
  const { answer, waiting } = delayAnswers();
  const cacheResolvers = mergeCacheResolvers(instrumentsCacheResolvers, marketsCacheResolvers);
  const { queryClient, requests, wrapper } = setUpApi(answer, { cacheResolvers, token });
  const { result } = renderHook(useScreens, { wrapper });
  // Waits until a request with a matching name is waiting, but then answers all that are waiting.
  // `toResult` must therefore handle the other operations too, where some can be in the queue.
  const answerNext = async (operation: RegExp, toResult: (request: Request) => object | Error) => {
    const isMeant = ({ request }: { request: Request }) => operation.test(request.operationName);
    await waitFor(() => expect(waiting.some(isMeant)).toBe(true));
    await act(async () => {
      // `splice(0)` empties the queue before the first answer goes out, so a request set off by an
      // answer waits for the next call.
      for (const asked of waiting.splice(0)) asked.answer(toResult(asked.request));
    });
    // Apollo tells the components about the answer with a timer, which runs before this one.
    await act(() => sleep(0));
  };
  // `/^get/` matches the queries of both the user's own list and a shared one.
  const answerList = (letters: string) =>
    answerNext(/^get/, (request) => toAnswer(letters, request));
  return { answerList, answerNext, queryClient, requests, result };
};

/** The markets tab, and the page of an instrument above it. */
const useScreens = () => [
  useWatchlist({ currency, extended: true, notifications: true }),
  useWatchlist({ currency, notifications: true, skipForUnauthorized: true }),
];
type Screen = ReturnType<typeof useWatchlist>;

const lettersOf = ({ watchlist }: Pick<Screen, 'watchlist'>) =>
  watchlist.map(({ isin }) => isin).join('');

const log = jest.spyOn(Analytics, 'log');
const [success, error] = [jest.spyOn(Toast, 'success'), jest.spyOn(Toast, 'error')];

/**
 * Each of the three changes runs twice, once accepted and once refused, which makes six tests. A
 * row without `event` expects no message and no log entry.
 */
const CHANGES = [
  {
    name: 'removing',
    change: (page: Screen) => page.toggleItem({ isin: 'B' }),
    after: 'AC',
    event: 'remove_watchlist',
  },
  {
    name: 'adding',
    change: (page: Screen) => page.toggleItem({ isin: 'D' }),
    after: 'ABCD',
    // The tab shows the new row only when its prices have arrived.
    onTab: 'ABC',
    event: 'add_watchlist',
  },
  {
    name: 'moving',
    // C goes to place 0, and A and B move down by one: 'CAB'.
    change: (page: Screen) => page.reorderItem({ isin: 'C', order: 0 }),
    after: 'CAB',
  },
].flatMap((row) => [
  { ...row, accepted: true },
  { ...row, accepted: false },
]);

test.each(CHANGES)(
  '$name shows at once on every screen, and stays if the server accepts it: $accepted',
  async ({ change, after, onTab = after, event, accepted }) => {
    const { answerList, answerNext, result } = setUp(useScreens);
    await answerList('ABC');
    expect(result.current.map(lettersOf)).toEqual(['ABC', 'ABC']);

    // The promise of the change isn't awaited, because the answer it depends on is given only
    // further down.
    act(() => void change(result.current[1] as Screen));
    await waitFor(() => expect(result.current.map(lettersOf)).toEqual([onTab, after]));
    expect(success).not.toHaveBeenCalled();

    // `/Item$/` matches the mutations of a single item, but not `getWatchlistItems`, which ends in
    // "s".
    await answerNext(/Item$/, ({ operationName, variables }) => {
      // The variables come last, so an `order` in the request wins. Adding D sends none and gets
      // 3, the place after A, B and C.
      const item = { __typename: 'WatchlistItem', order: 3, ...variables };
      const data = { [operationName]: operationName.startsWith('delete') ? true : item };
      return accepted ? { data } : { errors: [{ message: 'refused' }] };
    });
    const final = accepted ? after : 'ABC';
    // A refused change loads the list again, and so does an accepted addition, which needs the
    // prices. Without this answer the tab would still lack D.
    if (!accepted || event === 'add_watchlist') await answerList(final);
    expect(result.current.map(lettersOf)).toEqual([final, final]);
    // An added row without its instrument must not stay on the tab that shows prices.
    expect(result.current[0]?.watchlist.every(({ instrument }) => instrument)).toBe(true);

    const isTold = accepted && event;
    // For an accepted move, `event` is undefined, so `isTold` is falsy and the log must be empty.
    expect(log.mock.calls).toEqual(isTold ? [[event, expect.anything()]] : []);
    expect(success).toHaveBeenCalledTimes(isTold ? 1 : 0);
    expect(error).toHaveBeenCalledTimes(accepted ? 0 : 1);
  },
);

test('an answer to an earlier request doesn’t undo a change', async () => {
  const { answerList, answerNext, result } = setUp(useScreens);
  await answerList('ABC');
  act(() => void result.current[0]?.refetch());
  // The hook notes whether a request is under way at the moment of the change, so `loading` must
  // be true before the deletion starts.
  await waitFor(() => expect(result.current[0]?.loading).toBe(true));
  act(() => void result.current[0]?.deleteItem({ isin: 'B' }));
  // Both waiting requests are answered here. The list was asked for before the deletion and still
  // holds B, which makes the hook load it once more.
  await answerNext(/Item$/, (request) =>
    request.operationName === 'deleteWatchlistItem'
      ? { data: { deleteWatchlistItem: true } }
      : toAnswer('ABC', request),
  );
  await answerList('AC');
  await waitFor(() => expect(result.current.map(lettersOf)).toEqual(['AC', 'AC']));
});

test('shows changes at once, and sends them one after the other', async () => {
  const { answerList, answerNext, requests, result } = setUp(useScreens);
  await answerList('ABC');
  // A moves to place 1 and then to 2: 'ABC' becomes 'BAC' and then 'BCA'. Both steps show before
  // the server has answered either.
  for (const order of [1, 2]) act(() => void result.current[0]?.reorderItem({ isin: 'A', order }));
  await waitFor(() => expect(result.current.map(lettersOf)).toEqual(['BCA', 'BCA']));

  for (const order of [1, 2]) {
    // The latest request is still the one for this step, so the move to 2 isn't sent before the
    // move to 1 is answered. That first answer must not bring 'BAC' back on screen.
    expect(requests.at(-1)?.variables).toEqual({ isin: 'A', order });
    const updateWatchlistItem = { __typename: 'WatchlistItem', isin: 'A' };
    await answerNext(/Item$/, () => ({ data: { updateWatchlistItem } }));
    expect(result.current.map(lettersOf)).toEqual(['BCA', 'BCA']);
  }
});

test('after a lost answer, loads the list before it sends the next change', async () => {
  const { answerList, answerNext, requests, result } = setUp(useScreens);
  await answerList('ABC');
  for (const isin of ['A', 'B']) act(() => void result.current[0]?.deleteItem({ isin }));
  // An `Error` stands for a lost connection, not a refusal: the client can't tell whether the
  // server removed A. It has to ask for the list first, and the deletion of B waits.
  await answerNext(/Item$/, () => new Error('lost'));
  await waitFor(() => expect(requests.at(-1)?.operationName).toBe('getWatchlistItems'));
  expect(requests.filter(({ operationName }) => /Item$/.test(operationName))).toHaveLength(1);
  await answerList('BC');
  // A further request for the list can be waiting beside the deletion of B, so both kinds get an
  // answer.
  await answerNext(/Item$/, (request) =>
    request.operationName === 'deleteWatchlistItem'
      ? { data: { deleteWatchlistItem: true } }
      : toAnswer('C', request),
  );
  await waitFor(() => expect(result.current.map(lettersOf)).toEqual(['C', 'C']));
});

test('a waiting change is never sent for the next user who signs in', async () => {
  const { answerList, answerNext, queryClient, requests, result } = setUp(useScreens);
  await answerList('ABC');
  for (const isin of ['A', 'B']) act(() => void result.current[0]?.deleteItem({ isin }));
  await waitFor(() => expect(requests.at(-1)?.variables).toEqual({ isin: 'A' }));
  // The cache is cleared while the deletion of A is under way and that of B still waits. The
  // answer for A then arrives, but B must not follow, and no error may show.
  await act(() => queryClient.clearCache());
  await answerNext(/Item$/, () => ({ data: { deleteWatchlistItem: true } }));
  const deletions = requests.filter(({ operationName }) => /Item$/.test(operationName));
  expect(deletions.map(({ variables }) => variables.isin)).toEqual(['A']);
  expect(error).not.toHaveBeenCalled();
});

test('an item that is removed right after it was added doesn’t come back', async () => {
  const { answerList, answerNext, result } = setUp(useScreens);
  await answerList('ABC');
  // Reads `result.current` at each press, because `toggleItem` decides by the list of its own
  // render. The second press removes D only if D is already on screen, hence the wait between the
  // two.
  const press = () => act(() => void result.current[1]?.toggleItem({ isin: 'D' }));
  press();
  await waitFor(() => expect(lettersOf(result.current[1] as Screen)).toBe('ABCD'));
  press();
  await answerNext(/Item$/, ({ variables }) => ({
    data: { addWatchlistItem: { __typename: 'WatchlistItem', order: 3, ...variables } },
  }));
  // The server answers this list before it has handled the deletion, so D is still in it. The
  // screens must go on showing 'ABC'.
  await answerList('ABCD');
  expect(result.current.map(lettersOf)).toEqual(['ABC', 'ABC']);
  await answerNext(/Item$/, () => ({ data: { deleteWatchlistItem: true } }));
  expect(result.current.map(lettersOf)).toEqual(['ABC', 'ABC']);
});

test('changes of the user’s own list don’t affect those of other members', async () => {
  const { answerList, answerNext, result } = setUp(() => ({
    own: useWatchlist({ currency, extended: true }),
    others: useGetSharedWatchlistItemsQuery({ variables: { code: 'x', currency } }),
  }));
  // The shared query sends no `extended`, so `toAnswer` uses its default and adds the instruments.
  await answerNext(/^get/, (request) =>
    toAnswer(request.operationName === 'getWatchlistItems' ? 'ABC' : 'CB', request),
  );
  const read = () => Object.values(result.current).map(lettersOf);
  expect(read()).toEqual(['ABC', 'CB']);
  // C has place 2 here but place 0 in the shared list. If the cache kept one entry for both, the
  // later answer would overwrite the order.
  expect(result.current.own.watchlist.map(({ order }) => order)).toEqual([0, 1, 2]);

  act(() => void result.current.own.deleteItem({ isin: 'B' }));
  await answerNext(/Item$/, () => ({ data: { deleteWatchlistItem: true } }));
  expect(read()).toEqual(['AC', 'CB']);
  act(() => void result.current.others.refetch());
  // B comes back in the shared list only. The user's own list must keep showing 'AC'.
  await answerList('BAC');
  expect(read()).toEqual(['AC', 'BAC']);
});

test('sends no request for a guest if the page doesn’t want it', async () => {
  const { requests, result } = setUp(
    () => useWatchlist({ currency, skipForUnauthorized: true }),
    '',
  );
  // A skipped query has no list, so the defaults show. `initialLoading` must be false, or the page
  // would wait for an answer that never comes.
  expect(result.current).toMatchObject({ count: 0, initialLoading: false, watchlist: [] });
  expect(result.current.isInWatchlist('A')).toBe(false);
  expect(requests).toEqual([]);
});
