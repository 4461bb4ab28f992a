import { QueryError } from '@korvane/query';
import { askUntilReady } from './ask-until-ready';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const refuse = (status: number) =>
  new QueryError('', [{ message: '', extensions: { response: { status } } }]);

test('repeats the request for at most a minute while the bank isn’t ready', async () => {
  const ask = jest.fn().mockRejectedValue(refuse(404));
  const answer = askUntilReady(ask, { pause: 500, isWaiting: () => true });
  const end = expect(answer).rejects.toThrow('too long');
  await jest.advanceTimersByTimeAsync(59_000);
  const asked = ask.mock.calls.length;
  expect(asked).toBeGreaterThan(100);
  await jest.advanceTimersByTimeAsync(5_000);
  await end;
  expect(ask.mock.calls.length - asked).toBeLessThan(5);
});

test('stops when the user has left the screen, and when the bank refuses', async () => {
  const ask = jest.fn().mockResolvedValue(null);
  let isWaiting = true;
  const answer = askUntilReady(ask, { pause: 500, isWaiting: () => isWaiting });
  await jest.advanceTimersByTimeAsync(600);
  isWaiting = false;
  await jest.advanceTimersByTimeAsync(5_000);
  await expect(answer).resolves.toBeUndefined();
  expect(ask).toHaveBeenCalledTimes(2);

  const refused = () => Promise.reject(refuse(403));
  await expect(askUntilReady(refused, { pause: 1, isWaiting: () => true })).rejects.toThrow();
});
