import { AppState } from 'react-native';
import { monitoring } from '.';

const config = {
  url: 'https://intake.example',
  apiUrl: 'https://api.example',
  clientToken: 'pub-token',
  applicationId: 'app',
  env: 'production',
  service: 'mobile',
  version: '1.2.3',
  sessionSamplingRate: 100,
};

const requests: [kind: string, events: object[]][] = [];
let changeState: (state: string) => void;

beforeEach(() => {
  jest.useFakeTimers();
  requests.length = 0;
  globalThis.fetch = jest.fn(async (address, init) => {
    const { host, pathname } = new URL(String(address));
    if (host !== 'intake.example') return { status: 404 } as Response;
    const events = String(init?.body).split('\n');
    requests.push([pathname, events.map((event) => JSON.parse(event))]);
    throw new Error('offline');
  });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeState = listener as never;
    return { remove() {} } as never;
  });
});

afterEach(() => jest.runAllTimersAsync());

test('reports errors, screens, presses and requests', async () => {
  monitoring.reportError({ message: 'before the start', source: 'custom' });
  jest.runAllTimers();
  expect(requests).toEqual([]);

  monitoring.start(config);
  expect(requests).toMatchObject([['/api/v2/rum', [{ error: { message: 'before the start' } }]]]);
  requests.length = 0;

  monitoring.setUser('7');
  monitoring.showView('FEED');
  monitoring.reportPress('LIKE');
  await fetch('https://api.example/c0de?signature=secret', { method: 'POST' });
  monitoring.log({ status: 'warn', message: 'Hm' });
  changeState('background');

  const view = { name: 'FEED' };
  expect(requests).toMatchObject([
    ['/api/v2/logs', [{ status: 'warn', message: 'Hm', service: 'mobile' }]],
    [
      '/api/v2/rum',
      [
        {
          type: 'view',
          view: { name: 'ApplicationLaunch', error: { count: 1 }, is_active: false },
        },
        { type: 'view', view, application: { id: 'app' }, usr: { id: '7' } },
        { type: 'action', action: { target: { name: 'LIKE' } }, view },
        {
          type: 'resource',
          resource: { method: 'POST', status_code: 404, url: 'https://api.example' },
        },
        {
          type: 'view',
          view: { ...view, action: { count: 1 }, resource: { count: 1 } },
          _dd: { document_version: 2 },
        },
      ],
    ],
  ]);
});

test('reports nothing if this start isn’t in the sample', () => {
  monitoring.start({ ...config, sessionSamplingRate: 0 });
  monitoring.reportError({ message: 'Oh', source: 'custom' });
  jest.runAllTimers();
  expect(requests).toEqual([]);
});

test('a service that never answers uses one connection, and few bytes of `keepalive` requests', async () => {
  const fetchMock = jest.fn(
    (_address: string, _init: RequestInit) => new Promise<Response>(() => {}),
  );
  globalThis.fetch = fetchMock as never;
  monitoring.start(config);
  fetchMock.mockClear();
  for (let count = 0; count < 100; count += 1) {
    monitoring.reportPress('LIKE');
    await jest.advanceTimersByTimeAsync(100);
  }
  expect(fetchMock).toHaveBeenCalledTimes(1);
  for (let count = 0; count < 100; count += 1) {
    monitoring.reportPress('LIKE');
    changeState('background');
  }
  const kept = fetchMock.mock.calls.flatMap(([, { keepalive, body }]) => (keepalive ? [body] : []));
  expect(kept.length).toBeGreaterThan(0);
  expect(kept.join('').length).toBeLessThan(16_000);
});
