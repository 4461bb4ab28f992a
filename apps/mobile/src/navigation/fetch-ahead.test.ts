import { fetchAhead, fetchLater, holdFetching } from './fetch-ahead';

test('loads the queue 2 s after the last screen has opened, the newest entry first', async () => {
  jest.useFakeTimers();
  const fetched: string[] = [];
  for (const name of ['tab', 'page']) fetchLater(async () => fetched.push(name) > 0);
  holdFetching();
  fetchAhead();
  await jest.advanceTimersByTimeAsync(1500);
  holdFetching();
  await jest.advanceTimersByTimeAsync(1500);
  expect(fetched).toEqual([]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(fetched).toEqual(['page', 'tab']);
});
