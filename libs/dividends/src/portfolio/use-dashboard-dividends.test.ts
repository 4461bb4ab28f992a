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
  ['growth', 1],
  // Without the taxes, the sums would be too high.
  ['taxes', undefined],
])('if the field %s has failed, the number of dividends is %p', async (field, length) => {
  const { queryClient } = setUpApi(() => ({
    data: { dividends: [PAYMENT] },
    errors: [{ message: 'failed', path: ['dividends', 0, field] }],
  }));
  const dividends = await fetchDashboardDividends(queryClient, { uuid: 'a' }).catch(
    () => undefined,
  );
  expect(dividends?.length).toBe(length);
});
