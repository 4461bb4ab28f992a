import { remoteConfig } from '.';

const settings = {
  url: 'https://config.example',
  apiKey: 'key',
  appId: '1:123:web:abc',
  instanceId: 'device',
};

test('uses fetched values from the next start on, and sends no request without a key', async () => {
  const answers = ['40', '50'];
  const ask = jest.fn(async (_address: string, _init: object) => ({
    ok: true,
    json: async () => ({ entries: { rate: answers.shift() } }),
  }));
  globalThis.fetch = ask as never;
  await remoteConfig.fetch({ ...settings, apiKey: '' });
  expect(ask).not.toHaveBeenCalled();

  await remoteConfig.fetch(settings);
  expect(ask.mock.lastCall?.[0]).toBe(
    'https://config.example/v1/projects/123/namespaces/firebase:fetch?key=key',
  );
  expect(remoteConfig.getNumber('rate')).toBe(0);
  // The next start.
  await remoteConfig.fetch(settings);
  expect(remoteConfig.getNumber('rate')).toBe(40);
});
