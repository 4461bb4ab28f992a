/*
 * Drives the exclusion hook against a fake API and a fake clock: the first request fails, and the
 * next one succeeds and carries the codes of both.
 */
import { setUpApi } from '@korvane/testing/client';
import { act, renderHook } from '@testing-library/react';
import { useActivitiesExclusion } from './use-activities-exclusion';

test('what was seen within a second is told at once, and again after a failure', async () => {
  jest.useFakeTimers();
  let isOnline = false;
  const { requests, wrapper } = setUpApi(() => {
    if (!isOnline) throw new Error('no network');
    return { data: { createActivityExclusion: true } };
  });
  const { result } = renderHook(useActivitiesExclusion, { wrapper });
  const see = (codes: string, activity_type = 'OPINION') =>
    act(() => result.current.exclude([...codes].map((code) => ({ code, activity_type }))));
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const sent = () =>
    requests.map(({ variables }) =>
      (variables.payload as { activities: string[] }).activities.join(''),
    );

  await see('ab');
  await wait(300);
  await see('bc');
  await see('X', 'AD');
  // 300 + 699 = 999 ms since the first code, one short of the send; codes seen later don't restart
  // the wait.
  await wait(699);
  expect(sent()).toEqual([]);
  await wait(1);
  expect(sent()).toEqual(['abc']);
  expect(result.current.excludedCount).toBe(0);

  isOnline = true;
  await see('d');
  await wait(1000);
  expect(sent()).toEqual(['abc', 'abcd']);
  expect(result.current.excludedCount).toBe(4);
  // All four codes are already sent, so no timer starts and there is no third request.
  await see('abcd');
  await wait(1000);
  expect(sent()).toHaveLength(2);
  jest.useRealTimers();
});
