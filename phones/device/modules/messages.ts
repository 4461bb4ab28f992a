import type { Host } from '../host.ts';
import type { Modules } from './index.ts';

const PRESSED = 'onDidReceiveNotificationResponse';

/** Push messages, which whoever is asked allows. */
export const messages = ({ onMessage, platform, storage }: Host): Modules => {
  const getAnswer = () => {
    const granted = storage.permissions.has('messages');
    const status = granted ? 'granted' : 'undetermined';
    const ios = platform === 'ios' ? { status: granted ? 2 : 0 } : undefined;
    return { status, granted, canAskAgain: true, expires: 'never', ios };
  };
  /** Each system keeps in a place of its own what the sender has added to the words. */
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
          // Newer versions of iOS may refuse it.
          if (count < 0) throw new Error('There is no such number.');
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
      // Nothing arrives while nobody looks.
      ExpoTaskManager: {},
      ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'address' },
      NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
      ...Object.fromEntries(LOADED_WITH_THEM.map((name) => [name, {}])),
    },
  };
};

/** The package asks for them at its start, and the application never does. */
const LOADED_WITH_THEM = [
  'ExpoApplication',
  'ExpoNotificationCategoriesModule',
  'ExpoNotificationChannelGroupManager',
  'ExpoNotificationChannelManager',
  'ExpoNotificationPresenter',
  'ExpoNotificationScheduler',
  'ExpoNotificationsHandlerModule',
];
