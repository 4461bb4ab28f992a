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

const tuned = (type: string, value: string) =>
  flag('pace', { name: 'fast', enabled: true, payload: { type, value } });

const CONFIG = { url: 'https://flags.test/proxy', clientKey: 'key', appName: 'app' };

/** A service whose answers the test gives when it wants to. */
const setUp = (config: Partial<FlagClientConfig> = {}) => {
  const asked: { url: string; answer: (flags: Flag[]) => Promise<void> }[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (url) =>
      new Promise((resolve) => {
        const answer = (toggles: Flag[]) =>
          act(async () =>
            resolve({ ok: true, text: async () => JSON.stringify({ toggles }) } as Response),
          );
        asked.push({ url: decodeURIComponent(String(url)), answer });
      }),
  );
  const client = createFlagClient({ ...CONFIG, ...config });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <FeatureFlagsProvider FeatureFlagsSyncComponent={() => null} unleashClient={client}>
      {children}
    </FeatureFlagsProvider>
  );
  return { asked, client, wrapper };
};

const pass = () => act(() => jest.advanceTimersByTimeAsync(200));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('features appear when the service answers, and only for whoever is here by then', async () => {
  const { asked, client, wrapper } = setUp();
  const { result } = renderHook(() => useFeatureFlag('new'), { wrapper });
  expect(result.current).toBe(false);
  await pass();
  client.updateContext(getUnleashContext({ user: { id: 7 }, sessionCount: 3 }));
  await pass();
  expect(asked[1]?.url).toContain('userId=7&properties[userId]=7&properties[sessionCount]=3');
  await asked[1]?.answer([flag('new')]);
  expect(result.current).toBe(true);
  await asked[0]?.answer([]);
  expect(result.current).toBe(true);
});

test('the last answer holds until there is another, also for the analytics at the start', async () => {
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
  'without %j nobody is asked',
  async (config) => {
    const { asked, wrapper } = setUp(config);
    const { result } = renderHook(() => useFeatureFlagConstantVariant('pace', 5), { wrapper });
    await pass();
    expect([asked.length, result.current]).toEqual([0, 5]);
  },
);

test.each<[type: string, value: string, constant: unknown]>([
  ['string', '7', 7],
  ['json', '7', 7],
  ['json', '{"most":7}', { most: 7 }],
  ['json', '0', 5],
  ['json', 'null', 5],
  ['json', '{most', 5],
])('a payload of %s %s stands for its value, or leaves it to the fallback', async (...row) => {
  const [type, value, constant] = row;
  const { asked, wrapper } = setUp();
  const { result } = renderHook(() => useFeatureFlagConstantVariant('pace', 5), { wrapper });
  await pass();
  await asked[0]?.answer([tuned(type, value)]);
  expect(result.current).toEqual(constant);
});

test('the analytics are told what a person has', () => {
  const flags = [
    flag('on'),
    flag('off', {}, false),
    flag('named', { name: 'blue', enabled: true }),
    flag('resting', { name: 'blue' }),
    tuned('json', '{"most":7}'),
  ];
  expect(mapFeatureFlagsToAnalyticsAttributes(flags)).toMatchObject({
    portfolio_ai_analysis_enabled: false,
    on: true,
    off: false,
    named: 'blue',
    resting: false,
    pace: '{"most":7}',
  });
});
