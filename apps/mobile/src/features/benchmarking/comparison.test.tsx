import { GET_TIMESERIES_QUERY } from '@korvane/instruments';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
} from '../../testing/application';
import { SIZE, simulateLayout } from '../../testing/layout';
import { BenchmarkingCompareScreen } from './BenchmarkingCompareScreen';
import { BenchmarkingSearchScreen } from './BenchmarkingSearchScreen';
import { BenchmarkingContextProvider } from './benchmarking-context';

connectSandbox();
beforeAll(simulateLayout);

const APPLE = { name: 'Apple', symbol: 'US0378331005' };

const Comparison = () => (
  <BenchmarkingContextProvider instrument={APPLE as never}>
    <BenchmarkingCompareScreen />
  </BenchmarkingContextProvider>
);
const Search = () => (
  <BenchmarkingContextProvider instrument={APPLE as never}>
    <BenchmarkingSearchScreen />
  </BenchmarkingContextProvider>
);

test('the returns belong to the chosen part of the period, and then to the whole again', async () => {
  await control('clock', { now: '2026-03-04T12:00:00Z' });
  render(<Screens screens={[{ name: 'COMPARISON', component: Comparison }]} />, {
    wrapper: Providers,
  });
  const chart = await screen.findByRole('slider');
  const read = () => {
    const [period] = screen.getAllByText(/^\d\d\. \w{3} \d{4} – /);
    const [figure] = screen.getAllByLabelText(/^[+−][\d.]+%$/);
    const percent = Number(figure?.getAttribute('aria-label')?.replace('−', '-').replace('%', ''));
    const [from = '', to = ''] = period?.textContent.split(' – ') ?? [];
    return { from, to, growth: 1 + percent / 100 };
  };
  const whole = read();
  const { data } = await queryClient.query(GET_TIMESERIES_QUERY, {
    variables: { currency: 'EUR', isin: APPLE.symbol, period: 'year' },
  });
  const prices = data?.timeseries?.map(({ value }) => value) ?? [];
  const first = prices[0] ?? 0;
  const last = prices.at(-1) ?? 0;
  // The first price of the comparison can be some hours older.
  expect(whole.growth).toBeCloseTo(last / first, 1);

  const touch = (type: 'pointerDown' | 'pointerUp', pointerId: number, share: number) =>
    act(async () => fireEvent[type](chart, { pointerId, clientX: share * SIZE.width }));
  const choose = async (from: number, to: number) => {
    await touch('pointerDown', 1, from);
    await touch('pointerDown', 2, to);
    await waitFor(() => expect(read()).not.toEqual(whole));
    const part = read();
    await touch('pointerUp', 2, to);
    await touch('pointerUp', 1, from);
    await waitFor(() => expect(read()).toEqual(whole));
    return part;
  };
  const one = await choose(0, 0.5);
  const other = await choose(0.5, 1);
  expect([one.from, one.to, other.to]).toEqual([whole.from, other.from, whole.to]);
  expect(one.growth * other.growth).toBeCloseTo(whole.growth, 3);
});

test('a search that has failed without a network is repeated when it is back', async () => {
  await control('answers', { operation: 'globalSearch', kind: 'network' });
  const isOnline = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  render(<Screens screens={[{ name: 'SEARCH', component: Search }]} />, { wrapper: Providers });
  await screen.findByText('AAPL');
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'tesla' } });
  await screen.findByText('No internet connection');
  isOnline.mockReturnValue(true);
  act(() => void dispatchEvent(new Event('online')));
  await screen.findByText('TSLA');
});
