import { CREATE_TRANSACTION, getDashboards, refreshPortfolios } from '@korvane/portfolio';
import { UPDATE_DASHBOARD } from '@korvane/portfolio/src/documents/dashboards';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import { openPortfolio } from '../../../components/transactions/testing';
import {
  connectSandbox,
  OnScreen,
  Providers,
  queryClient,
  Screens,
  store,
} from '../../../testing/application';
import { InstrumentPositionTransactionsScreen } from './InstrumentPositionTransactionsScreen';
import { usePortfolioPosition } from './use-portfolio-position';
import { usePositionPerformance } from './use-position-performance';

connectSandbox();

const APPLE = 'US0378331005';

const buy = (dashboard: number, units: number) =>
  queryClient.mutate(CREATE_TRANSACTION, {
    variables: {
      payload: {
        dashboard,
        isin: APPLE,
        price: 200,
        price_currency: 'EUR',
        timestamp: new Date().toISOString(),
        transaction_type: 'BUYING',
        units,
      },
    },
  });

const openPosition = async () => {
  const { result } = renderHook(
    () => usePortfolioPosition({ symbol: APPLE, currency: 'EUR', locale: 'en' }),
    { wrapper: OnScreen },
  );
  await waitFor(() => expect(result.current.initialLoading).toBe(false));
  return result;
};

test('the position includes all portfolios, also those outside of the aggregated one', async () => {
  const uuid = await openPortfolio();
  const other = getDashboards(queryClient).find(({ name }) => name === 'Dividends');
  const held = store
    .getState()
    .dashboard.dashboards[uuid]?.positions.find(({ isin }) => isin === APPLE);
  const position = await openPosition();
  const read = () => Number(position.current.performance.units?.value);
  expect(read()).toBeCloseTo(held?.units ?? 0, 2);
  await queryClient.mutate(UPDATE_DASHBOARD, {
    variables: { uuid: other?.uuid ?? '', payload: { use_for_aggregation: false } },
  });
  await buy(other?.id ?? 0, 5);
  const context = { queryClient, dispatch: store.dispatch, getState: store.getState };
  await act(() => refreshPortfolios([other?.uuid ?? ''], context));
  await waitFor(() => expect(read()).toBeCloseTo((held?.units ?? 0) + 5, 2));

  // The list of transactions includes them as well.
  const instrument = { symbol: APPLE, short_name: 'Apple', category: 'stock' };
  render(
    <Screens
      screens={[
        {
          name: 'SECURITY_TRANSACTIONS',
          component: InstrumentPositionTransactionsScreen,
          initialParams: { ...instrument, splits: [] },
        },
      ]}
    />,
    { wrapper: Providers },
  );
  await screen.findByText(/x5 at €200/);
  const names = screen.getAllByRole('button', { name: /^[^,]+, \w+$/ });
  expect(names.every((row) => row.getAttribute('aria-label')?.startsWith('Apple'))).toBe(true);
});

test.each([
  [16.984_312, '16.984'],
  [0.000_412_3, '0.0004123'],
  [0, '0'],
])('%d units are shown as "%s"', (units, text) => {
  const gain = { absolute: 0, relative: 0 };
  const returns = { returns: gain, realizedReturn: gain, totalReturn: gain };
  const position = { ...returns, buyIn: 0, averageBuyIn: 0, splits: [], total: 0, units };
  const options = { position, spendings: { costs: 0, taxes: 0 }, locale: 'en', currency: 'EUR' };
  const { result } = renderHook(() => usePositionPerformance(options));
  expect(result.current.units?.value).toBe(text);
});
