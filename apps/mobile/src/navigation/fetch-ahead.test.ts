import { fetchAhead, fetchLater, holdFetching } from './fetch-ahead';

test('what may be opened next is fetched once no screen is opening, the newest first', async () => {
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
