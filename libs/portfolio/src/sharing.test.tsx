/*
 * Tests the sharing hooks against a fake portfolio API that records its requests. One test follows
 * a new code from the mutation to the hook's state and the logged event, the other covers the
 * query that counts views.
 */
import { Analytics } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import { useShareDashboard, useSharedDashboardViewsCount } from './sharing';
import { setUpPortfolioApi } from './testing/api';

// The aggregated portfolio is shared without a uuid, so its variables hold nothing but the
// payload.
test.each([
  ['aggregated', 'abcdefghijk', {}, true],
  ['4b0a8c3e-uuid', 'abcdefghij', { uuid: '4b0a8c3e-uuid' }, false],
])('shares %s and logs an event', async (uuid, code, variables, is_aggregated) => {
  const log = jest.spyOn(Analytics, 'log');
  const { requests, wrapper } = setUpPortfolioApi(() => ({
    data: { shared: { __typename: 'SharedDashboard', code } },
  }));
  const { result } = renderHook(() => useShareDashboard(uuid), { wrapper });
  const payload = { covered: true, covered_author: false };
  // The code is both returned and kept in state. Awaiting act lets the state update finish before
  // the next line reads it.
  expect(await act(() => result.current[1]({ payload }))).toBe(code);
  expect(result.current[0]).toBe(code);
  expect(requests[0]?.variables).toEqual({ ...variables, payload });
  expect(log.mock.lastCall).toMatchObject([
    'shared_dashboard_created',
    { code, is_aggregated, is_covered: true },
  ]);
});

test('loads the number of views by code, and sends no request without one', async () => {
  const { requests, wrapper } = setUpPortfolioApi(() => ({ data: { count: 7 } }));
  const { result, rerender } = renderHook((code) => useSharedDashboardViewsCount({ code }), {
    initialProps: '',
    wrapper,
  });
  // An empty code skips the query, and the missing data is read as 0.
  expect(result.current).toEqual({ count: 0, loading: false });
  expect(requests).toEqual([]);
  rerender('abcdefghij');
  await waitFor(() => expect(result.current).toEqual({ count: 7, loading: false }));
});
