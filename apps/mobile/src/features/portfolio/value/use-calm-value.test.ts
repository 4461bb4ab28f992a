import { act, renderHook } from '@testing-library/react';
import { useCalmValue } from './use-calm-value';

test('visible changes are shown at once, and smaller ones after a delay', () => {
  jest.useFakeTimers();
  const { rerender, result } = renderHook(({ value }) => useCalmValue(value, 1), {
    initialProps: { value: undefined as number | undefined },
  });
  const follow = (value: number | undefined) => {
    rerender({ value });
    return result.current;
  };
  expect([100, 100.5, 100.9, 101.2, 100.2, undefined, 100].map(follow)).toEqual([
    100,
    100,
    100,
    101.2,
    100.2,
    undefined,
    100,
  ]);

  // Further prices don't restart the delay.
  for (const value of [100.1, 100.2, 100.3, 100.4]) {
    follow(value);
    act(() => jest.advanceTimersByTime(3000));
  }
  expect(result.current).toBe(100.4);
  jest.useRealTimers();
});
