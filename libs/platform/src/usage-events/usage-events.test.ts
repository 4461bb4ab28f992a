import { AppState } from 'react-native';
import { startUsageEvents } from '.';

type Event = { type: string; event?: string; userId?: string };

let answer: () => Promise<{ status: number }>;
const batches: Event[][] = [];
const getNames = () => batches.map((batch) => batch.map(({ event, type }) => event ?? type));
let changeState: (state: string) => void;

const start = async () => {
  const events = startUsageEvents({
    url: 'https://events.example',
    writeKey: 'key',
    anonymousId: 'device',
    version: '1.0.0',
    lastUser: Promise.resolve(undefined),
  });
  // Sends the events of the start itself.
  await jest.advanceTimersByTimeAsync(30_000);
  batches.length = 0;
  return events;
};

beforeEach(() => {
  jest.useFakeTimers();
  answer = async () => ({ status: 200 });
  globalThis.fetch = jest.fn((_, { body }) => {
    batches.push(JSON.parse(body).batch);
    return answer();
  }) as never;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeState = listener as never;
    return { remove() {} } as never;
  });
});

test('sends events after twenty, after half a minute, or when the application is left', async () => {
  const events = await start();
  events.identify('7', {});
  for (let count = 1; count < 20; count += 1) events.track('seen');
  expect(batches.map(({ length }) => length)).toEqual([20]);
  expect(batches[0]?.every(({ userId }) => userId === '7')).toBe(true);
  events.track('later');
  await jest.advanceTimersByTimeAsync(29_000);
  expect(batches).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(1000);
  events.track('last');
  changeState('background');
  expect(getNames().slice(1)).toEqual([['later'], ['last', 'Application Backgrounded']]);
});

test.each([
  ['sent again', 'is down', () => Promise.reject(new Error('offline'))],
  ['sent again', 'is overloaded', async () => ({ status: 503 })],
  ['dropped', 'never answers', () => new Promise<never>(() => {})],
  ['dropped', 'refuses them', async () => ({ status: 400 })],
])('events are %s when the service %s', async (outcome, _, fail) => {
  const events = await start();
  answer = fail;
  events.track('first');
  await jest.advanceTimersByTimeAsync(30_000);
  answer = async () => ({ status: 200 });
  events.track('second');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(getNames()).toEqual([
    ['first'],
    outcome === 'sent again' ? ['first', 'second'] : ['second'],
  ]);
});

test('events whose answers can’t be read are sent again a few times, but not when offline', async () => {
  const events = await start();
  answer = () => Promise.reject(new TypeError('Failed to fetch'));
  const connection = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  events.track('first');
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(batches).toHaveLength(120);
  connection.mockReturnValue(true);
  batches.length = 0;
  await jest.advanceTimersByTimeAsync(86_400_000);
  expect(batches).toHaveLength(10);
  answer = async () => ({ status: 200 });
  events.track('second');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(getNames().at(-1)).toEqual(['second']);
});

test('new policies apply to events that are waiting already', async () => {
  const events = await start();
  events.track('first');
  events.setPolicies({ count: 3 });
  await jest.advanceTimersByTimeAsync(60_000);
  events.track('second');
  expect(batches).toHaveLength(0);
  events.track('third');
  expect(getNames()).toEqual([['first', 'second', 'third']]);
});
