import { QueryError } from '@korvane/query';
import { askUntilReady } from './ask-until-ready';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const refuse = (status: number) =>
  new QueryError('', [{ message: '', extensions: { response: { status } } }]);

test('waits for a bank that takes minutes, but not for ever', async () => {
  const ask = jest.fn().mockRejectedValue(refuse(404));
  const wait = () => askUntilReady(ask, { pause: 500, isWaiting: () => true });
  const end = expect(wait()).rejects.toThrow('too long');
  await jest.advanceTimersByTimeAsync(200_000);
  await end;

  const answer = wait();
  await jest.advanceTimersByTimeAsync(120_000);
  ask.mockResolvedValue('ready');
  await jest.advanceTimersByTimeAsync(500);
  await expect(answer).resolves.toBe('ready');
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
