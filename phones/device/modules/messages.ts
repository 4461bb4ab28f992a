import type { Host } from '../host.ts';
import type { Modules } from './index.ts';

const PRESSED = 'onDidReceiveNotificationResponse';

/** Push messages. The user allows them when asked. */
export const messages = ({ onMessage, platform, storage }: Host): Modules => {
  const getAnswer = () => {
    const granted = storage.permissions.has('messages');
    const status = granted ? 'granted' : 'undetermined';
    const ios = platform === 'ios' ? { status: granted ? 2 : 0 } : undefined;
    return { status, granted, canAskAgain: true, expires: 'never', ios };
  };
  /** Android and iOS have the data of a message in different fields. */
  const describe = (data: object) => ({
    actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
    notification: {
      date: 0,
      request: {
        identifier: 'message',
        ...(platform === 'ios'
          ? { content: { data: null }, trigger: { type: 'push', payload: data } }
          : { content: { data }, trigger: { type: 'push', remoteMessage: { data } } }),
      },
    },
  });

  return {
    expo: {
      ExpoBackgroundNotificationTasksModule: { registerTaskAsync: async () => null },
      ExpoBadgeModule: {
        getBadgeCountAsync: async () => storage.badge,
        async setBadgeCountAsync(count: number) {
          // As newer versions of iOS may do.
          if (count < 0) throw new Error('The number can’t be negative.');
          storage.badge = count;
          return true;
        },
      },
      ExpoNotificationPermissionsModule: {
        getPermissionsAsync: async () => getAnswer(),
        async requestPermissionsAsync() {
          storage.permissions.add('messages');
          return getAnswer();
        },
      },
      ExpoNotificationsEmitter: {
        addListener(event: string, listener: (response: object) => void) {
          if (event === PRESSED) onMessage((data) => listener(describe(data)));
          return { remove() {} };
        },
        clearLastNotificationResponse() {},
        emit() {},
        getLastNotificationResponse: () => null,
      },
      // No message arrives in the background.
      ExpoTaskManager: {},
      ExpoPushTokenManager: {
        // This iPhone has no connection to Apple's service, so its token never arrives.
        getDevicePushTokenAsync: () =>
          platform === 'ios' ? new Promise(() => {}) : Promise.resolve('address'),
        unregisterForNotificationsAsync: async () => null,
      },
      NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
      ...Object.fromEntries(UNUSED_MODULES.map((name) => [name, {}])),
    },
  };
};

/** The package loads these at its start, but the application doesn't use them. */
const UNUSED_MODULES = [
  'ExpoNotificationCategoriesModule',
  'ExpoNotificationChannelGroupManager',
  'ExpoNotificationChannelManager',
  'ExpoNotificationPresenter',
  'ExpoNotificationScheduler',
  'ExpoNotificationsHandlerModule',
];
