import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { FeatureFlagsProvider } from './FeatureFlagsProvider';
import { createFlagClient, type FlagClientConfig, updateFeatureFlags } from './flag-client';
import { getUnleashContext } from './flag-context';
import { type Flag, type FlagVariant, mapFeatureFlagsToAnalyticsAttributes } from './flags';
import { useFeatureFlag, useFeatureFlagConstantVariant } from './use-feature-flags';

const flag = (name: string, variant: Partial<FlagVariant> = {}, enabled = true): Flag => ({
  name,
  enabled,
  variant: { name: 'disabled', enabled: false, ...variant },
});

const flagWithPayload = (type: string, value: string) =>
  flag('pace', { name: 'fast', enabled: true, payload: { type, value } });

const CONFIG = {
  url: 'https://flags.test/proxy',
  clientKey: 'key',
  appName: 'app',
  sessionId: 'device',
};

/** A service whose requests the test answers itself. */
const setUp = (config: Partial<FlagClientConfig> = {}) => {
  const requests: { url: string; answer: (flags: Flag[]) => Promise<void> }[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (url) =>
      new Promise((resolve) => {
        const answer = (toggles: Flag[]) =>
          act(async () =>
            resolve({ ok: true, text: async () => JSON.stringify({ toggles }) } as Response),
          );
        requests.push({ url: decodeURIComponent(String(url)), answer });
      }),
  );
  const client = createFlagClient({ ...CONFIG, ...config });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <FeatureFlagsProvider FeatureFlagsSyncComponent={() => null} unleashClient={client}>
      {children}
    </FeatureFlagsProvider>
  );
  return { requests, client, wrapper };
};

const waitForRequest = () => act(() => jest.advanceTimersByTimeAsync(200));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('uses the answer for the current user, and ignores a late one for an earlier user', async () => {
  const { requests, client, wrapper } = setUp();
  const { result } = renderHook(() => useFeatureFlag('new'), { wrapper });
  expect(result.current).toBe(false);
  await waitForRequest();
  client.updateContext(getUnleashContext({ user: { id: 7 }, sessionCount: 3 }));
  await waitForRequest();
  expect(requests[1]?.url).toContain('userId=7&properties[userId]=7&properties[sessionCount]=3');
  await requests[1]?.answer([flag('new')]);
  expect(result.current).toBe(true);
  await requests[0]?.answer([]);
  expect(result.current).toBe(true);
});

test('uses the stored flags until the service answers, also for the analytics', async () => {
  const storage = {
    getItem: async () => JSON.stringify([flag('new'), 'damaged']),
    setItem: async () => {},
  };
  const { client, wrapper } = setUp({ storage });
  expect(await updateFeatureFlags(client, { id: 7 })).toMatchObject({ new: true });
  const { result } = renderHook(() => useFeatureFlag('new'), { wrapper });
  expect(result.current).toBe(true);
});

test.each([{ clientKey: '' }, { url: 'flags.test/proxy' }, { appName: '' }])(
  'sends no request with %j',
  async (config) => {
    const { requests, wrapper } = setUp(config);
    const { result } = renderHook(() => useFeatureFlagConstantVariant('pace', 5), { wrapper });
    await waitForRequest();
    expect([requests.length, result.current]).toEqual([0, 5]);
  },
);

test.each<[type: string, value: string, constant: unknown]>([
  ['string', '7', 7],
  ['json', '7', 7],
  ['json', '{"most":7}', { most: 7 }],
  ['json', '0', 5],
  ['json', 'null', 5],
  ['json', '{most', 5],
])('reads a payload of type %s, %s, or uses the fallback', async (...row) => {
  const [type, value, constant] = row;
  const { requests, wrapper } = setUp();
  const { result } = renderHook(() => useFeatureFlagConstantVariant('pace', 5), { wrapper });
  await waitForRequest();
  await requests[0]?.answer([flagWithPayload(type, value)]);
  expect(result.current).toEqual(constant);
});

test('reports how often flags were read, once something is known about them', async () => {
  const { requests, client, wrapper } = setUp();
  renderHook(() => [useFeatureFlag('on'), useFeatureFlag('off')], { wrapper });
  await waitForRequest();
  await requests[0]?.answer([flag('on'), flagWithPayload('string', '7')]);
  client.getVariant('pace');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  const [url, { body }] = jest.mocked(fetch).mock.lastCall as [string, { body: string }];
  expect(url).toBe('https://flags.test/proxy/client/metrics');
  expect(JSON.parse(body).bucket.toggles).toEqual({
    on: { yes: 1, no: 0, variants: {} },
    off: { yes: 0, no: 1, variants: {} },
    pace: { yes: 1, no: 0, variants: { fast: 1 } },
  });
});

test('turns flags into attributes for the analytics', () => {
  const flags = [
    flag('on'),
    flag('off', {}, false),
    flag('named', { name: 'blue', enabled: true }),
    flag('without variant', { name: 'blue' }),
    flagWithPayload('json', '{"most":7}'),
  ];
  expect(mapFeatureFlagsToAnalyticsAttributes(flags)).toMatchObject({
    portfolio_ai_analysis_enabled: false,
    on: true,
    off: false,
    named: 'blue',
    'without variant': false,
    pace: '{"most":7}',
  });
});
