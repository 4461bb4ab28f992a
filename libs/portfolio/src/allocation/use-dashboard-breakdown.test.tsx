import { act, renderHook } from '@testing-library/react';
import { defaultPosition } from '../record/position';
import { setPortfolio } from '../store/actions';
import { setUpPortfolioClient } from '../testing/api';
import { BREAKDOWN_RECALCULATE_INTERVAL } from '../vocabulary/breakdowns';
import { useDashboardBreakdown } from './use-dashboard-breakdown';

afterEach(() => jest.useRealTimers());

test('shows live prices after a while, but a purchase or another portfolio at once', () => {
  jest.useFakeTimers();
  const { store, wrapper } = setUpPortfolioClient();
  const hold = (uuid: string, ...values: number[]) =>
    act(() => {
      const positions = values.map((current_value, index) => ({
        ...defaultPosition,
        isin: String(index),
        current_value,
        unrealized_gain_purchase_price: 10,
      }));
      store.dispatch(setPortfolio({ uuid, positions }));
    });
  const { result, rerender } = renderHook(({ uuid }) => useDashboardBreakdown(uuid), {
    initialProps: { uuid: 'P' },
    wrapper,
  });
  /** Reads the parts, and checks that the total is their sum. */
  const read = () => {
    const { breakdown, total: sum } = result.current;
    const parts = breakdown?.positions?.positions.map(({ total }) => total);
    expect(sum).toBe(parts?.reduce((one, other) => one + other) ?? 0);
    return parts ?? null;
  };
  expect(read()).toBeNull();

  hold('P', 10);
  expect(read()).toEqual([10]);
  hold('P', 11);
  hold('P', 12);
  expect(read()).toEqual([10]);
  act(() => jest.advanceTimersByTime(BREAKDOWN_RECALCULATE_INTERVAL));
  expect(read()).toEqual([12]);

  hold('P', 13, 5);
  expect(read()).toEqual([13, 5]);
  hold('Q', 7);
  rerender({ uuid: 'Q' });
  expect(read()).toEqual([7]);
});
