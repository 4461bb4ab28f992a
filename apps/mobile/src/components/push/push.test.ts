import { type PushPermission, pushMessaging } from '@korvane/platform';
import { Analytics, Logger } from '@korvane/utils';
import { configureStore } from '@reduxjs/toolkit';
import { services } from '../../store/services';
import tracking from '../../store/tracking-slice';
import { PushActivationSource } from './activation-source';
import { initialize } from './opened-messages';
import { PushReminder } from './push-reminder';
import { register, updateFirebaseToken } from './registration';

const mockOpen = jest.fn();
jest.mock('../../links/open-link', () => ({
  tryToOpenWebAppUrlInsideTheApp: (url: string) => mockOpen(url),
}));

const { PORTFOLIO, SETTINGS, SOCIAL } = PushActivationSource;
const dispatch = jest.fn();
const log = jest.fn();

const play = (permission: PushPermission) =>
  Object.assign(pushMessaging, {
    isSupported: true,
    getPermission: async () => permission,
    requestPermission: async () => permission,
    getToken: async () => 'address',
  });

beforeEach(() => {
  Analytics.use({ log, updateUser() {} } as never);
  services.store = { dispatch, getState: () => ({ auth: { user: null } }) } as never;
});

/** Starts a new session on the same device. */
const start = async (store: object) => {
  const reminder = new PushReminder();
  reminder.setup(store as never);
  await Promise.resolve();
  return reminder;
};

test('shows one invitation per session, and one per occasion', async () => {
  play('denied');
  const store = configureStore({ reducer: { tracking } });
  const ask = async (...sources: (typeof PORTFOLIO | typeof SOCIAL)[]) => {
    const reminder = await start(store);
    return sources.filter((source) => {
      reminder.open({ source });
      const isShown = reminder.config !== null;
      reminder.close();
      return isShown;
    });
  };
  expect(await ask(PORTFOLIO, SOCIAL)).toEqual([PORTFOLIO]);
  expect(await ask(PORTFOLIO, SOCIAL, SOCIAL)).toEqual([SOCIAL]);
  expect(await ask(PORTFOLIO, SOCIAL)).toEqual([]);
});

test.each([
  ['hasn’t answered yet', 'denied', true],
  ['has denied the permission', 'blocked', false],
  ['has granted the permission', 'granted', false],
  ['uses a browser', 'unavailable', false],
] as const)('a user who %s (%s) is invited: %s', async (_, permission, isInvited) => {
  play(permission);
  const reminder = await start(configureStore({ reducer: { tracking } }));
  expect(reminder.canShowReminder(PORTFOLIO)).toBe(isInvited);
});

test.each([
  ['granted', 'push_allowed', ['address']],
  ['blocked', 'push_declined', []],
] as const)(
  'the answer "%s" is logged, and the device is registered only after a yes',
  async (answer, event, tokens) => {
    play(answer);
    const onCompleted = jest.fn();
    await register({ source: SETTINGS, onCompleted });
    // The token arrives later.
    await new Promise(process.nextTick);
    expect(log.mock.calls).toEqual([[event, { source: SETTINGS, type: 'all' }]]);
    expect(dispatch.mock.calls.map(([{ payload }]) => payload)).toEqual(tokens);
    expect(onCompleted).toHaveBeenCalled();
  },
);

test('without push messages, one warning is logged, not an error at each sign-in', async () => {
  play('granted');
  pushMessaging.getToken = () => Promise.reject(new Error('No Firebase'));
  const logger = { error: jest.fn(), warn: jest.fn(), debug: jest.fn() };
  Logger.use(logger);
  await updateFirebaseToken();
  await updateFirebaseToken();
  expect(logger.warn).toHaveBeenCalledTimes(1);
  expect(logger.error).not.toHaveBeenCalled();
});

test('a pressed message opens its page, and is reported even without a page', async () => {
  const report = jest.fn(async () => ({}));
  globalThis.fetch = report as never;
  jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_999);
  let press = (_data: Record<string, unknown>) => {};
  pushMessaging.onOpened = (listener) => {
    press = listener;
  };
  initialize();
  press({ url: 'u/ada?tab=posts', 'CIO-Delivery-ID': 'd', 'CIO-Delivery-Token': 't' });
  press({ 'CIO-Delivery-ID': 'e' });
  expect(mockOpen.mock.calls).toEqual([['http://localhost/u/ada?tab=posts']]);
  expect(report.mock.calls).toEqual([
    [
      'http://localhost/api/v1/push/events',
      expect.objectContaining({
        headers: expect.objectContaining({ Authorization: 'Basic sandbox' }),
        body: '{"delivery_id":"d","event":"opened","device_id":"t","timestamp":1700000000}',
      }),
    ],
    [expect.any(String), expect.anything()],
  ]);
});
