import { TimeseriesPeriod } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { useFailure } from './use-failure';

const { WEEK, YEAR } = TimeseriesPeriod;

test('a failure is shown until there are prices, or somebody asks again', () => {
  const refetch = jest.fn();
  const loading = { error: undefined, isKnown: false, period: WEEK, refetch };
  const failed = { ...loading, error: new Error() };
  const { result, rerender } = renderHook(useFailure, { initialProps: loading });
  const show = (props: Partial<Parameters<typeof useFailure>[0]>) => {
    rerender({ ...loading, ...props } as typeof loading);
    return result.current.isFailed;
  };
  expect(show(loading)).toBe(false);
  expect(show(failed)).toBe(true);
  // What has failed is asked for again by itself.
  expect(show(loading)).toBe(true);
  expect(show({ period: YEAR })).toBe(false);
  expect(show({ isKnown: true })).toBe(false);
  // Prices that could not be renewed are still there.
  expect(show({ ...failed, isKnown: true })).toBe(false);

  expect(show(failed)).toBe(true);
  rerender(loading);
  act(() => result.current.retry());
  expect(result.current.isFailed).toBe(false);
  expect(refetch).toHaveBeenCalledTimes(1);
});
