import { monitoring, remoteConfig } from '@korvane/platform';
import { QueryError } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { navigationRef } from '../navigation/service';

let initRemoteConfig: (onReady: () => void) => void;
const report = jest.spyOn(monitoring, 'report').mockImplementation();

beforeAll(() => {
  for (const key of ['CLIENT_TOKEN', 'RUM_APPLICATION_ID']) {
    process.env[`EXPO_PUBLIC_DD_${key}`] = 'key';
  }
  for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  require('./init-logger').initLogger();
  ({ initRemoteConfig } = require('./init-monitoring'));
});
beforeEach(() => report.mockClear());

const refusal = new QueryError('Refused', [{ message: 'Refused' }]);

test.each<[string, unknown, object | undefined]>([
  [
    'a refused operation',
    refusal,
    { message: 'API: Refused', error: { source: 'network' }, context: JSON.stringify(refusal) },
  ],
  ['another error', new TypeError('Oh'), { message: 'Oh', error: { source: 'source' } }],
  ['a text', 'Oh', { message: 'Oh', error: { source: 'custom' }, screen_name: 'ROOT' }],
  ['the share sheet', { error: { message: 'Oh' } }, { message: 'Oh' }],
  ['a number', 7, undefined],
  ['an ordinary object', { message: 'Oh' }, undefined],
])('%s is reported as what it is', (_, value, expected) => {
  Logger.error(value, { screen_name: 'ROOT' });
  expect(report.mock.calls).toMatchObject(expected ? [[expected]] : []);
});

test('a report says where the person is, and never holds the secret of a link', () => {
  const route = { email: 'a@b.c', params: { signature: 'secret', id: 1 }, signature: 'secret' };
  navigationRef.current = { getCurrentRoute: () => ({ params: route }) } as never;
  Logger.error('Oh');
  Logger.warn('Hm');
  expect(report.mock.calls).toMatchObject([
    [{ params: { email: 'a@b.c', params: { id: 1 } } }],
    [{ status: 'warn' }],
  ]);
  expect(JSON.stringify(report.mock.calls)).not.toContain('secret');
});

test.each([
  ['fails', 0, async () => Promise.reject(new Error('offline'))],
  ['does not answer', 5000, () => new Promise<void>(() => {})],
])('a remote configuration that %s holds nothing up for longer', async (_, wait, fetch) => {
  jest.useFakeTimers();
  jest.spyOn(remoteConfig, 'fetch').mockImplementation(fetch);
  const onReady = jest.fn();
  initRemoteConfig(onReady);
  await jest.advanceTimersByTimeAsync(Math.max(0, wait - 1));
  expect(onReady).toHaveBeenCalledTimes(wait ? 0 : 1);
  await jest.advanceTimersByTimeAsync(1);
  expect(onReady).toHaveBeenCalledTimes(1);
});
