/*
 * Tests when useInstrumentViewTracker logs a view and with which parameters. Both tests open a
 * page with visit, put answers into the query cache one by one, and read what the spy on
 * Analytics.log received. The order of the awaited calls stands for the order in which a page's
 * queries are answered. One test lets all answers arrive, the other leaves the page before that.
 */
import { Analytics, TimeseriesPeriod } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { setUpInstrumentsApi } from '../testing/api';
import {
  INSTRUMENT_TIMESERIES_VIEW_PARAMS,
  INSTRUMENT_VIEW_PARAMS,
  useInstrumentViewTracker,
} from './use-instrument-view-tracker';

const { ALLTIME, INTRADAY, WEEK } = TimeseriesPeriod;
const POINT = { __typename: 'TimeSeriesPoint', value: 1 };

/** Opens the page of A. The returned functions add the answers to the page's queries one by one. */
const visit = () => {
  // A method that is already spied on keeps its spy, so without the reset the calls of an earlier
  // test could be counted here.
  const log = jest.spyOn(Analytics, 'log').mockReset();
  const { queryClient, requests, wrapper } = setUpInstrumentsApi(() => ({ data: {} }), {
    token: '',
  });
  const cache = queryClient.getCache();
  // The symbol is a prop, so that a test can move the same hook to another page with rerender.
  const view = renderHook(({ symbol }) => useInstrumentViewTracker(symbol, 'EUR'), {
    wrapper,
    initialProps: { symbol: 'A' },
  });
  const bring = (write: () => void) =>
    act(async () => {
      write();
      // The cache notifies its watchers a little later.
      await new Promise((resolve) => setTimeout(resolve, 20));
    });
  const bringDetails = (logo: string | null) =>
    bring(() => {
      const response = { __typename: 'Instrument', category: 'stock', logo, symbol: 'A' };
      cache.writeQuery({
        query: INSTRUMENT_VIEW_PARAMS,
        variables: { symbol: 'A' },
        data: { response },
      });
    });
  // A count of 0 is an answer without prices, which differs from no answer at all: the parameter
  // is then known to be false.
  const bringPrices = (period: TimeseriesPeriod, count: number) =>
    bring(() => {
      cache.writeQuery({
        query: INSTRUMENT_TIMESERIES_VIEW_PARAMS,
        variables: { symbol: 'A', currency: 'EUR', period },
        data: { response: new Array(count).fill(POINT) },
      });
    });
  return { ...view, bringDetails, bringPrices, log, requests };
};

test('logs a view once, as soon as all parameters are known', async () => {
  const { bringDetails, bringPrices, log, requests, result, unmount } = visit();
  await bringPrices(INTRADAY, 0);
  await bringDetails('');
  await bringPrices(ALLTIME, 0);
  expect(log.mock.calls).toEqual([
    [
      'instrument_viewed',
      { symbol: 'A', category: 'stock', has_logo: false, has_intraday: false, has_chart: false },
    ],
  ]);
  // The view was logged with has_chart false. Prices that come later, and leaving the page, must
  // not log it a second time.
  await bringPrices(WEEK, 1);
  unmount();
  expect(log).toHaveBeenCalledTimes(1);
  // Opening the page again is logged again.
  result.current.trackView();
  expect(log).toHaveBeenCalledTimes(2);
  // The answers came from the cache alone, so the tracker must not have sent a query of its own.
  expect(requests).toEqual([]);
});

test('logs the known parameters when the page is left early', async () => {
  const { bringPrices, log, rerender, unmount } = visit();
  await bringPrices(INTRADAY, 2);
  // Changing the symbol ends the visit of A. Its details never came, so category and has_logo are
  // absent, while the two intraday points make both has_intraday and has_chart true. B gets no
  // answers, so both flags are false.
  rerender({ symbol: 'B' });
  unmount();
  expect(log.mock.calls.map(([, params]) => params)).toEqual([
    { symbol: 'A', has_intraday: true, has_chart: true },
    { symbol: 'B', has_intraday: false, has_chart: false },
  ]);
});
