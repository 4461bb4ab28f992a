import { setUpApi } from '@korvane/testing/client';
import { fetchDashboardDividends } from './use-dashboard-dividends';

const PAYMENT = {
  __typename: 'DashboardDividend',
  amount: 10,
  dividend_type: 'REGULAR',
  ex_date: null,
  growth: null,
  isin: 'US1',
  pay_date: '2026-03-02',
  price: 1,
  taxes: null,
  units: 10,
  yield_amount: null,
};

test.each([
  ['the growth has failed', 'growth', [PAYMENT], 1],
  // Without the taxes, the sums would be too high.
  ['the taxes have failed', 'taxes', [PAYMENT], undefined],
  // The API removes the payment, or the whole list, if a required field has failed.
  ['a price has removed a payment', 'price', [null, PAYMENT], undefined],
  ['a price has removed the list', 'price', null, undefined],
])('if %s, the dividends are complete or an error', async (_, field, dividends, length) => {
  const { queryClient } = setUpApi(() => ({
    data: { dividends },
    errors: [{ message: 'failed', path: ['dividends', 0, field] }],
  }));
  const received = await fetchDashboardDividends(queryClient, { uuid: 'a' }).catch(() => undefined);
  expect(received?.length).toBe(length);
});
