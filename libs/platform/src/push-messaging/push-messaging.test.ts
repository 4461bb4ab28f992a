import { pushMessaging } from './index.native';

const mockPhone = {
  getDevicePushTokenAsync: jest.fn(),
  unregisterForNotificationsAsync: jest.fn(async () => {}),
  dismissAllNotificationsAsync: jest.fn(async () => {}),
};
jest.mock('expo', () => ({
  requireNativeModule: () => ({
    getDevicePushTokenAsync: () => mockPhone.getDevicePushTokenAsync(),
  }),
}));
jest.mock('expo-notifications', () => ({
  dismissAllNotificationsAsync: () => mockPhone.dismissAllNotificationsAsync(),
  unregisterForNotificationsAsync: () => mockPhone.unregisterForNotificationsAsync(),
}));
jest.mock('expo-task-manager', () => ({}));

const wait = () => new Promise((resolve) => setTimeout(resolve));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['is unregistered once there is one', false, 2],
  ['stays registered for a member who has signed in since', true, 1],
])('a phone without a network %s', async (_, isSignedIn, attempts) => {
  const isOnline = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  mockPhone.unregisterForNotificationsAsync.mockRejectedValueOnce(new Error('No network'));
  mockPhone.getDevicePushTokenAsync.mockResolvedValue('address');
  pushMessaging.unregister();
  await wait();
  if (isSignedIn) expect(await pushMessaging.getToken()).toBe('address');
  isOnline.mockReturnValue(true);
  for (const _event of [1, 2]) dispatchEvent(new Event('online'));
  await wait();
  expect(mockPhone.unregisterForNotificationsAsync).toHaveBeenCalledTimes(attempts);
  expect(mockPhone.dismissAllNotificationsAsync).toHaveBeenCalledTimes(1);
});

test('an iPhone is registered again although the request of the former member is unanswered', async () => {
  const former = Promise.withResolvers<string>();
  mockPhone.getDevicePushTokenAsync.mockReturnValueOnce(former.promise);
  mockPhone.getDevicePushTokenAsync.mockImplementationOnce(async () => {
    former.reject(
      Object.assign(new Error('A newer call was started'), { code: 'E_PROMISE_REPLACED' }),
    );
    return 'next';
  });
  const settled = jest.fn();
  pushMessaging.getToken().then(settled, settled);
  await wait();
  pushMessaging.unregister();
  expect(await pushMessaging.getToken()).toBe('next');
  await wait();
  expect(settled).not.toHaveBeenCalled();
});
