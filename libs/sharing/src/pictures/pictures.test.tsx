/*
 * Checks how screens share one store of pictures, how several downloads are combined, and in which
 * order preview URLs are built. The hook tests create a fresh store with `setUp`, mount screens
 * with `open` and settle requests by hand with `answer`, so that late or failed answers fall
 * exactly where a test needs them. The last two tests call the plain functions.
 */
import { ClientAuth } from '@korvane/auth';
import { Logger } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import { fetchSharableCards } from './fetch-pictures';
import { createGeneratedImagesHooks } from './generated-images';
import { getOrder, mapUrls } from './picture-requests';

let report: jest.SpyInstance;
beforeEach(() => {
  report = jest.spyOn(Logger, 'error').mockImplementation();
  // Has to run before `setUp`, because a store remembers the token at its creation and resets only
  // when a different one follows.
  signInAs('anna');
});

const signInAs = (token: string) =>
  ClientAuth.init({ getToken: () => token, saveToken() {}, logout() {} });

/** Hooks whose pictures the test sends itself. */
const setUp = (canRefetch = true) => {
  // The newest request of each owner. A repeated fetch replaces the entry, so `answer` settles
  // only the latest one.
  const answers: Record<string, PromiseWithResolvers<string[] | undefined>> = {};
  const fetch = jest.fn((owner: string) => {
    answers[owner] = Promise.withResolvers();
    return answers[owner].promise;
  });
  const { useGeneratedImagesList } = createGeneratedImagesHooks<string, string>({
    canRefetch,
    // With empty inputs, the key depends on the owner alone: a new owner triggers a fetch, a plain
    // rerender doesn't.
    useFetchGeneratedImages: (owner) => ({ owner, inputs: [], fetch: () => fetch(owner) }),
  });
  const open = (owner: string) =>
    renderHook((asked: string) => useGeneratedImagesList(asked), { initialProps: owner });
  // Without a list, the request fails. The async `act` lets the store process the answer before
  // the next expectation.
  const answer = (owner: string, list?: string[]) =>
    act(async () => (list ? answers[owner]?.resolve(list) : answers[owner]?.reject(new Error())));
  return { answer, fetch, open };
};

test('the first screen loads the pictures, and the next one has them at once', async () => {
  const { answer, open } = setUp();
  const { result } = open('a');
  expect(result.current).toMatchObject({ list: [], loading: true });
  await answer('a', ['A']);
  expect(result.current).toMatchObject({ list: ['A'], loading: false });
  expect(open('a').result.current.list).toEqual(['A']);
});

test('another portfolio never shows the pictures of the last one', async () => {
  const { answer, open } = setUp();
  const { result, rerender } = open('a');
  await answer('a', ['A']);
  // The first request has finished, so this screen starts a second one, which is still open when
  // 'b' replaces it.
  open('a');
  rerender('b');
  expect(result.current).toMatchObject({ list: [], loading: true });
  // The answer to a request from before the change arrives late.
  await answer('a', ['A']);
  expect(result.current).toMatchObject({ list: [], loading: true });
  await answer('b');
  expect(result.current).toMatchObject({ list: [], loading: false });
  expect(report).toHaveBeenCalledTimes(1);
});

test('removes the pictures when another user signs in, and ignores late ones', async () => {
  const { answer, open } = setUp();
  const { result } = open('all');
  await answer('all', ['of Anna']);
  open('all');
  // The owner stays 'all', so comparing owners can't hide the old list. Only the reset after the
  // token change does.
  act(() => signInAs('ben'));
  expect(result.current.list).toEqual([]);
  await answer('all', ['of Anna']);
  expect(result.current.list).toEqual([]);
});

test('without `canRefetch`, a failed request is not repeated', async () => {
  const { answer, fetch, open } = setUp(false);
  open('a');
  await answer('a');
  // A failure also sets `fetched`, which stops this second load.
  open('a');
  expect(fetch).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(report).toHaveBeenCalled());
});

test('returns the other pictures if one is missing or fails', async () => {
  URL.createObjectURL = () => 'blob:there';
  globalThis.fetch = jest.fn(async (address) => {
    if (address === 'lost') throw new TypeError('Failed to fetch');
    const status = { there: 200, broken: 500 }[String(address)] ?? 404;
    return { blob: async () => new Blob(['P']), status };
  }) as never;
  let progress = 0;
  const request = (...kinds: string[]) => kinds.map((kind) => ({ kind, uri: kind }));
  const cards = await fetchSharableCards(request('missing', 'lost', 'there', 'missing'), (next) => {
    progress = typeof next === 'function' ? next(progress) : next;
  });
  const base64 = `data:image/png;base64,${btoa('P')}`;
  expect(cards).toEqual([{ kind: 'there', uri: 'blob:there', base64 }]);
  // Each of the four requests is worth 1 / 4, and only 'there' adds its share.
  expect(progress).toBe(0.25);
  // A 404 counts as missing, not as a failure, so the result is empty instead of a rejection.
  expect(await fetchSharableCards(request('missing', 'missing'))).toEqual([]);
  await expect(fetchSharableCards(request('missing', 'lost'))).rejects.toThrow('Failed to fetch');
  await expect(fetchSharableCards(request('broken'))).rejects.toThrow('500');
});

test('without a gain, the return is not the first preview', () => {
  const request = {
    hosts: { files: 'F', pictures: 'P' },
    uuid: 'code',
    lang: 'de',
    currency: 'EUR',
  };
  // A return of 0 is not above 0, so the order for no gain applies.
  const urls = mapUrls({ ...request, order: getOrder({ relative: 0 }) }).map(({ uri }) => uri);
  expect(urls[0]).toBe('P/og-dashboard?uuid=code&lang=de&currency=EUR&kind=received-dividends');
  expect(urls.at(-1)).toBe('F/og_placeholders/dashboard_og.png');
  expect(getOrder({ relative: 0.01 })[0]).toBe('relative-chart');
});
