import { setUpClient } from '@korvane/testing/client';
import { act, renderHook } from '@testing-library/react';
import { useLocaleDateDiff } from './use-locale-date-diff';

test('updates the age of a post while it is shown', () => {
  jest.useFakeTimers({ now: new Date('2026-03-02T23:58:00Z') });
  const { wrapper } = setUpClient();
  const { result } = renderHook(() => useLocaleDateDiff('2026-03-02T23:00:00Z'), { wrapper });
  const before = result.current;
  act(() => jest.advanceTimersByTime(5 * 60_000));
  expect([before, result.current]).toEqual(['58Min', '1H']);
  jest.useRealTimers();
});
