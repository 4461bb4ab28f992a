import type { PushMessaging } from './push-messaging';

/** Where a test of the browser puts what plays a phone. */
const played = (globalThis as { playedPushMessaging?: Partial<PushMessaging> }).playedPushMessaging;

/** No message arrives in a browser. */
export const pushMessaging: PushMessaging = {
  isSupported: false,
  getPermission: async () => 'unavailable',
  requestPermission: async () => 'unavailable',
  getToken: async () => '',
  onNewToken() {},
  onOpened() {},
  onReceivedInBackground: async () => {},
  getBadge: async () => 0,
  setBadge: async () => {},
  ...played,
};
