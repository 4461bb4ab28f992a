import { TimeseriesPeriod } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { useFailure } from './use-failure';

const { WEEK, YEAR } = TimeseriesPeriod;

test('a failure is shown until prices are loaded or the user retries', () => {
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
  // An automatic retry doesn't hide the failure.
  expect(show(loading)).toBe(true);
  expect(show({ period: YEAR })).toBe(false);
  expect(show({ isKnown: true })).toBe(false);
  // After a failed refetch, the cached prices are still shown.
  expect(show({ ...failed, isKnown: true })).toBe(false);

  expect(show(failed)).toBe(true);
  rerender(loading);
  act(() => result.current.retry());
  expect(result.current.isFailed).toBe(false);
  expect(refetch).toHaveBeenCalledTimes(1);
});
