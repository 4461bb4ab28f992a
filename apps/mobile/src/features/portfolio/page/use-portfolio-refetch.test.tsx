import { getBaseDashboard } from '@korvane/portfolio';
import { setUpPortfolioApi } from '@korvane/portfolio/src/testing/api';
import { createContents, createPosition } from '@korvane/portfolio/src/testing/contents';
import { act, renderHook } from '@testing-library/react';
import { usePortfolioRefetch } from './use-portfolio-refetch';
import { PortfolioState, usePortfolioState } from './use-portfolio-state';

const uuid = 'P';
const { ERROR, INITIAL_LOADING, OK, REFETCH } = PortfolioState;

/** Renders a page that has requested its portfolio once. Its server can be made unreachable. */
const openPage = async (isReachable: boolean) => {
  jest.useFakeTimers();
  const server = { isReachable };
  const times: number[] = [];
  const { store, wrapper } = setUpPortfolioApi(({ operationName }) => {
    if (operationName === 'getDashboard') times.push(Date.now());
    if (!server.isReachable) throw new Error('Network error');
    return operationName === 'getDashboard' ? createContents([createPosition('A', 110)]) : {};
  });
  const { result } = renderHook(
    () => {
      const state = usePortfolioState(uuid);
      return { state, ...usePortfolioRefetch(uuid, state) };
    },
    { wrapper },
  );
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const states = [result.current.state];
  act(() => void store.dispatch(getBaseDashboard({ uuid })));
  await pass(1);
  states.push(result.current.state);
  return {
    server,
    states,
    getState: () => result.current.state,
    pass,
    async reload() {
      act(() => result.current.forceRefetch());
      await pass(0);
    },
    /** Returns the milliseconds between the requests since the last call. */
    readIntervals() {
      const seen = times.splice(0);
      return seen.slice(1).map((time, index) => time - (seen[index] ?? 0));
    },
  };
};

const setOnline = (isOnline: boolean) => {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  act(() => void dispatchEvent(new Event(isOnline ? 'online' : 'offline')));
};

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('after a failed refetch, the portfolio stays visible and is requested at increasing intervals', async () => {
  const page = await openPage(true);
  expect(page.states).toEqual([INITIAL_LOADING, OK]);
  page.readIntervals();

  page.server.isReachable = false;
  await page.reload();
  expect(page.getState()).toBe(REFETCH);
  await page.pass(100_000);
  const all = [0, 150, 600, 1350, 2400, 3750, 5400, 7350, 9600, 10_000];
  expect(page.readIntervals()).toEqual(all);
  expect(page.getState()).toBe(REFETCH);

  page.server.isReachable = true;
  await page.reload();
  expect(page.getState()).toBe(OK);
  page.server.isReachable = false;
  page.readIntervals();
  await page.reload();
  await page.pass(1000);
  expect(page.readIntervals()).toEqual(all.slice(0, 3));
});

test('a failed first request is repeated by the user, or automatically while the device is offline', async () => {
  const page = await openPage(false);
  expect(page.states).toEqual([INITIAL_LOADING, ERROR]);
  await page.pass(100_000);
  expect(page.readIntervals()).toEqual([]);

  setOnline(false);
  await page.pass(1000);
  expect(page.readIntervals()).toEqual([150, 600]);
  page.server.isReachable = true;
  await page.pass(2000);
  expect(page.getState()).toBe(OK);
});

test('after a failed first request, returning to the application loads the portfolio again', async () => {
  const page = await openPage(false);
  page.server.isReachable = true;
  for (const state of ['hidden', 'visible'] as const) {
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  }
  expect(page.getState()).toBe(INITIAL_LOADING);
  await page.pass(0);
  expect(page.getState()).toBe(OK);
});

test('the portfolio is refetched when the device is online again, however long it was offline', async () => {
  const page = await openPage(true);
  page.server.isReachable = false;
  setOnline(false);
  await page.pass(100_000);
  expect(page.getState()).toBe(REFETCH);

  page.server.isReachable = true;
  page.readIntervals();
  setOnline(true);
  await page.pass(0);
  expect(page.getState()).toBe(OK);
  await page.pass(100_000);
  expect(page.readIntervals()).toEqual([]);
});
