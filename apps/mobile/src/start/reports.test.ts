import { monitoring, remoteConfig } from '@korvane/platform';
import { QueryError } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { navigationRef } from '../navigation/service';

let initRemoteConfig: (onReady: () => void) => void;
const report = jest.spyOn(monitoring, 'reportError').mockImplementation();
const log = jest.spyOn(monitoring, 'log').mockImplementation();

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

test.each<[string, unknown, (readonly [failure: object, context?: object])[]]>([
  [
    'a refused operation',
    refusal,
    [[{ message: 'API: Refused', source: 'network' }, { context: JSON.stringify(refusal) }]],
  ],
  ['another error', new TypeError('Oh'), [[{ message: 'Oh', source: 'source' }]]],
  ['a text', 'Oh', [[{ message: 'Oh', source: 'custom' }, { screen_name: 'ROOT' }]]],
  ['the share sheet', { error: { message: 'Oh' } }, [[{ message: 'Oh', source: 'custom' }]]],
  ['a number', 7, []],
  ['an ordinary object', { message: 'Oh' }, []],
])('the report of %s has the right message and source', (_, value, expected) => {
  Logger.error(value, { screen_name: 'ROOT' });
  const reports = expected.map(([failure, context = {}]) => [failure, context]);
  expect(report.mock.calls).toMatchObject(reports);
});

test('a report has the parameters of the screen, but no address, signature or share code', () => {
  const params = { code: 'c1', email: 'secret@b.c', signature: 'secret', uri: 'https://secret' };
  navigationRef.current = { getCurrentRoute: () => ({ name: 'POST_DETAILS', params }) } as never;
  Logger.error('Oh', { uuid: 'sharecode1', screen_name: 'Portfolio' });
  Logger.warn('Hm');
  const told = [...report.mock.calls, ...log.mock.calls];
  expect(told).toMatchObject([
    [{}, { params: { code: 'c1' }, screen_name: 'Portfolio' }],
    [{ status: 'warn', params: { code: 'c1' } }],
  ]);
  expect(JSON.stringify(told)).not.toMatch(/secret|sharecode/);
});

const cutOff = Object.assign(new Error('Cut off'), {
  bodyText: '{"token":"secret',
  statusCode: 200,
});

test.each([
  ['https://app.example/verify-user?signature=secret is no valid URL', 'https://app.example is no'],
  [
    'Nothing at com.korvane.app://web-link/dashboard/secret',
    'Nothing at com.korvane.app://web-link',
  ],
  ['No file:///phone/secret.pdf', 'No file://'],
  ['ada.secret@mail.example has no account', '@ has no account'],
  [new QueryError('Cut off', [], cutOff), 'API: Cut off'],
])('the report leaves out addresses and secrets: %s', (failure, told) => {
  Logger.error(failure);
  expect(report.mock.lastCall?.[0].message).toContain(told);
  expect(JSON.stringify(report.mock.calls)).not.toContain('secret');
});

test('a stack trace keeps the addresses of scripts', () => {
  const stack = 'save@https://app.example/static/entry-1a.js:1:20\nhttps://app.example/u/ada?a:1:2';
  Logger.error(Object.assign(new Error('Oh'), { stack }));
  expect(report.mock.lastCall?.[0]).toMatchObject({
    stack: 'save@https://app.example/static/entry-1a.js:1:20\nhttps://app.example',
  });
});

test.each([
  ['fails', 0, async () => Promise.reject(new Error('offline'))],
  ['does not answer', 5000, () => new Promise<void>(() => {})],
])(
  'a remote configuration that %s delays the monitoring no longer than its timeout',
  async (_, wait, fetch) => {
    jest.useFakeTimers();
    jest.spyOn(remoteConfig, 'fetch').mockImplementation(fetch);
    const onReady = jest.fn();
    initRemoteConfig(onReady);
    await jest.advanceTimersByTimeAsync(Math.max(0, wait - 1));
    expect(onReady).toHaveBeenCalledTimes(wait ? 0 : 1);
    await jest.advanceTimersByTimeAsync(1);
    expect(onReady).toHaveBeenCalledTimes(1);
  },
);
