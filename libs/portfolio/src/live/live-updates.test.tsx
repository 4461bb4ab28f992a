/*
 * Checks how live prices reach a portfolio's record: when they are applied, to which positions and
 * in which currency. `setUp` loads two positions, renders the hook with a fake pricing service and
 * logs each change of the total. Tests send prices with `quote` and move the fake clock with
 * `pass`, so that the log shows how many updates there were as well as their results.
 */
import { type Pricing, PricingContext, type Quote, type QuoteListener } from '@korvane/instruments';
import { TimeseriesPeriod } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { defaultDashboard } from '../record/dashboard-record';
import { setPortfolio } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';
import { takeContents } from '../store/take-contents';
import { setUpPortfolioApi } from '../testing/api';
import { createContents, createPosition } from '../testing/contents';
import { createUseSubscriptions } from './create-use-subscriptions';

const uuid = 'P';
const INTERVAL = 1000;
/** How many milliseconds touches and animations keep the device busy. */
let busyFor = 100;
const useSubscriptions = createUseSubscriptions({
  useCurrency: () => 'EUR',
  // `busyFor` is read at each call, so a test can change the delay after the hook was created.
  runAfterInteractions: (task) => setTimeout(task, busyFor),
  positionsUpdateMs: INTERVAL,
  breakdownsUpdateMs: 3 * INTERVAL,
});

/**
 * Each position is worth ten times its price: A and B at 100 give a total of 2,000.
 */
const load = (...isins: string[]) => {
  const { data } = createContents(isins.map((isin) => createPosition(isin, 100)));
  const answer = { uuid, currency: 'EUR', ...data } as never;
  return setPortfolio({ ...takeContents(defaultDashboard, answer), uuid });
};

const setUp = (enabled = true) => {
  const { store, wrapper: Store } = setUpPortfolioApi(() => ({}));
  store.dispatch(load('A', 'B'));
  const listeners = new Map<QuoteListener, string[]>();
  const pricing = {
    subscribe: (items, listener) => {
      listeners.set(
        listener,
        items.map(({ isin, currency }) => `${isin} ${currency}`),
      );
    },
    unsubscribe: (listener) => void listeners.delete(listener),
  } as Pricing;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Store>
      <PricingContext value={pricing}>{children}</PricingContext>
    </Store>
  );
  const { unmount } = renderHook(() => useSubscriptions(uuid, enabled), { wrapper });
  const getRecord = () => getDashboard(store.getState(), uuid);
  const totals = [getRecord().total];
  // Logs a total only if it differs from the last one, so an intermediate value that was ever
  // stored would show up.
  store.subscribe(() => {
    const { total } = getRecord();
    if (total !== totals.at(-1)) totals.push(total);
  });
  let seconds = 0;
  return {
    store,
    /** Every total so far, in order. */
    totals,
    unmount,
    getRecord,
    getSubscribed: () => [...listeners.values()],
    quote(isin: string, value: number, currency = 'EUR') {
      // Makes each quote a second newer than the one before, independently of the fake clock.
      seconds += 1;
      const timestamp = new Date(Date.UTC(2024, 4, 9, 12, 0, seconds)).toISOString();
      const quote: Quote = { isin, value, currency, timestamp };
      act(() => {
        // Listeners get each quote, even for an instrument they haven't subscribed to; the first
        // test relies on this.
        for (const listener of listeners.keys()) listener(quote);
      });
    },
    getTotal: () => getRecord().total,
  };
};

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  busyFor = 100;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('applies the newest prices once per interval', () => {
  const { quote, totals } = setUp();
  quote('A', 110);
  pass(100);
  expect(totals).toEqual([2000, 2100]);
  for (const value of [120, 130, 125]) quote('A', value);
  quote('B', 90);
  quote('unknown', 1);
  // Brings the clock to 999 ms, just short of a full interval. The next update then takes the last
  // price of each: 1,250 + 900 = 2,150.
  pass(INTERVAL - 101);
  expect(totals).toEqual([2000, 2100]);
  pass(10 * INTERVAL);
  expect(totals).toEqual([2000, 2100, 2150]);
});

test('a price changes only its own position, and all are recalculated less often', () => {
  const { getRecord, quote } = setUp();
  // Collects distinct objects of B, which gets no quote. A new one therefore means that all
  // positions were recalculated.
  const others = new Set([getRecord().positions[1]]);
  for (let value = 101; value <= 109; value += 1) {
    quote('A', value);
    pass(INTERVAL);
    others.add(getRecord().positions[1]);
  }
  // Nine price updates with a recalculation every three intervals make three new objects besides
  // the first.
  expect(others.size).toBe(1 + 3);
  // All positions are recalculated after the last price, too.
  pass(10 * INTERVAL);
  others.add(getRecord().positions[1]);
  expect(others.size).toBe(1 + 4);
});

test('prices that arrive while the device is busy are applied together', () => {
  busyFor = 5 * INTERVAL;
  const { quote, totals } = setUp();
  for (const value of [110, 120, 130]) {
    quote('A', value);
    pass(INTERVAL);
  }
  pass(5 * INTERVAL);
  // Only 130 counts, as 1,300 + 1,000. Neither 2,100 nor 2,200 was ever stored.
  expect(totals).toEqual([2000, 2300]);
});

test('applies a waiting price to the contents that have replaced the old ones', () => {
  const { getTotal, quote, store } = setUp();
  quote('A', 110);
  act(() => void store.dispatch(load('A', 'B', 'C')));
  pass(100);
  // The price of A waited through the exchange and applies to the new contents: 1,100 + 1,000 +
  // 1,000.
  expect(getTotal()).toBe(3100);

  quote('B', 120);
  act(() => void store.dispatch(setPortfolio({ ...defaultDashboard, uuid })));
  pass(5 * INTERVAL);
  expect(getTotal()).toBe(0);
  act(() => void store.dispatch(load('A', 'B')));
  pass(INTERVAL + 100);
  // B's price has outlasted the empty record. A is back at the 100 of the new contents, because
  // its 110 was already applied: 1,000 + 1,200.
  expect(getTotal()).toBe(2200);
});

test('never compares a price in the old currency with a series in the new one', () => {
  const { quote, store, totals } = setUp();
  const series = { timespan: TimeseriesPeriod.INTRADAY, currency: 'JPY' };
  const timeseries = [{ value: 320_000, cash_in: 0, timestamp: '2024-05-08T22:00:00Z' }];
  act(() => void store.dispatch(setPortfolio({ uuid, series, timeseries })));
  quote('A', 110);
  pass(INTERVAL);
  expect(totals).toEqual([2000]);
  act(() => void store.dispatch(setPortfolio({ uuid, series: { ...series, currency: 'EUR' } })));
  quote('B', 110);
  pass(INTERVAL);
  // A's price wasn't lost while the series was in yen. It's applied together with B's: 1,100 +
  // 1,100.
  expect(totals).toEqual([2000, 2200]);
  quote('A', 17_600, 'JPY');
  pass(INTERVAL);
  expect(totals).toEqual([2000, 2200]);
});

test('subscribes to prices only while it is enabled', () => {
  expect(setUp(false).getSubscribed()).toEqual([]);
  const { getSubscribed, store, unmount } = setUp();
  expect(getSubscribed()).toEqual([['A EUR', 'B EUR']]);
  // The currency of the contents takes precedence over the displayed one, which stays EUR here.
  act(() => void store.dispatch(setPortfolio({ uuid, currency: 'USD' })));
  expect(getSubscribed()).toEqual([['A USD', 'B USD']]);
  unmount();
  expect(getSubscribed()).toEqual([]);
});
