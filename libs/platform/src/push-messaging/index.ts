import type { PushMessaging } from './push-messaging';

/** Tests in the browser set this to simulate a phone. */
const simulated = (globalThis as { simulatedPushMessaging?: Partial<PushMessaging> })
  .simulatedPushMessaging;

/** Browsers receive no push messages. */
export const pushMessaging: PushMessaging = {
  isSupported: false,
  getPermission: async () => 'unavailable',
  requestPermission: async () => 'unavailable',
  getToken: async () => '',
  onNewToken() {},
  unregister() {},
  onOpened() {},
  onReceivedInBackground: async () => {},
  getBadge: async () => 0,
  setBadge: async () => {},
  ...simulated,
};
