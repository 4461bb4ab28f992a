import { openBrowserAsync } from 'expo-web-browser';
import { AppState, Linking } from 'react-native';
import { openPageAndReturn } from './open-page-and-return';

jest.mock('../device', () => ({ IS_ANDROID: true }));
jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({})) }));

type Listener = [event: string, listener: (value: never) => void];
const listeners = new Set<Listener>();
const listen = (...listener: Listener) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
};
jest.spyOn(Linking, 'addEventListener').mockImplementation(listen as never);
jest.spyOn(AppState, 'addEventListener').mockImplementation(listen as never);
const emit = (event: string, value: unknown) => {
  for (const [name, listener] of [...listeners]) if (name === event) listener(value as never);
};
const follow = (url: string) => emit('url', { url });

const BACK = 'com.korvane.app://signed-in';

beforeEach(() => jest.useFakeTimers());

test('on Android, each page gets its own answer, also after the user was back in the application', async () => {
  const pause = jest.fn();
  const first = openPageAndReturn('https://provider.example?state=1', BACK, pause);
  emit('change', 'active');
  expect(pause).toHaveBeenCalledTimes(1);
  const second = openPageAndReturn('https://provider.example?state=2', BACK);
  follow(`${BACK}#access_token=foreign&state=3`);
  follow(`${BACK}#access_token=foreign`);
  follow('com.korvane.app://web-link/u/jane?state=1');
  follow(`${BACK}#access_token=b&state=2`);
  follow(`${BACK}?error=access_denied&state=1`);
  expect(await second).toBe(`${BACK}#access_token=b&state=2`);
  expect(await first).toBe(`${BACK}?error=access_denied&state=1`);
  expect(listeners.size).toBe(0);
});

test('on Android, a page that is never answered counts as closed after a while', async () => {
  const answer = openPageAndReturn('https://provider.example?state=1', BACK);
  jest.advanceTimersByTime(60 * 60_000);
  expect(await answer).toBeUndefined();
  expect(listeners.size).toBe(0);
});

test('on Android, reports that there is no browser', async () => {
  jest.mocked(openBrowserAsync).mockRejectedValueOnce(new Error('No browser'));
  const answer = openPageAndReturn('https://provider.example?state=1', BACK);
  await expect(answer).rejects.toThrow('No browser');
  expect(listeners.size).toBe(0);
});
