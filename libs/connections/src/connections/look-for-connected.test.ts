/*
 * Checks how often the portfolios are requested and when the final failure is logged.
 */
import { setUpApi } from '@korvane/testing/client';
import { Logger } from '@korvane/utils';
import { lookForConnected } from './look-for-connected';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

test.each([
  ['reported', true, 1],
  ['not reported while the device is offline', false, 0],
])('a failure to load the portfolios is %s', async (_, isOnline, reports) => {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  const report = jest.spyOn(Logger, 'error').mockImplementation();
  const request = jest.fn(() => {
    throw new Error('lost');
  });
  lookForConnected(setUpApi(request).queryClient);
  // Long enough for the first request and five further tries, six in all. Being offline changes
  // only the logging, not the number of requests.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(request).toHaveBeenCalledTimes(6);
  expect(report).toHaveBeenCalledTimes(reports);
});
