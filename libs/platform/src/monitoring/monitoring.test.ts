import { monitoring } from '.';

const config = {
  clientToken: 'pub-token',
  applicationId: 'app',
  env: 'production',
  service: 'mobile',
  version: '1.2.3',
  sessionSamplingRate: 100,
};

test('reports travel in bundles, the early ones once the service has been started', () => {
  jest.useFakeTimers();
  const requests: [string, { body: string }][] = [];
  globalThis.fetch = jest.fn(async (...request) => {
    requests.push(request as never);
    throw new Error('offline');
  });
  monitoring.report({ status: 'error', message: 'before the start' });
  jest.runAllTimers();
  expect(requests).toEqual([]);

  monitoring.start(config);
  monitoring.report({ status: 'warn', message: 'one' });
  monitoring.report({ status: 'debug', message: 'two', screen: 'FEED' });
  jest.runAllTimers();

  expect(requests.map(([, { body }]) => JSON.parse(body))).toMatchObject([
    [{ message: 'before the start' }],
    [{ message: 'one' }, { message: 'two', screen: 'FEED', status: 'debug' }],
  ]);
  expect(requests[0]?.[0]).toContain('dd-api-key=pub-token');

  monitoring.start({ ...config, sessionSamplingRate: 0 });
  monitoring.report({ status: 'error', message: 'not in the sample' });
  jest.runAllTimers();
  expect(requests).toHaveLength(2);
});
