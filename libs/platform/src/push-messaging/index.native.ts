import {
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  BackgroundNotificationTaskResult,
  clearLastNotificationResponse,
  getBadgeCountAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  type NotificationResponse,
  registerTaskAsync,
  requestPermissionsAsync,
  setBadgeCountAsync,
} from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import type { PushData, PushMessaging, PushPermission } from './push-messaging';

/** By which the system remembers from run to run what to call. */
const TASK = 'received-message';

export const pushMessaging: PushMessaging = {
  isSupported: true,
  getPermission: async () => toPermission(await getPermissionsAsync()),
  requestPermission: async () => toPermission(await requestPermissionsAsync()),
  getToken: async () => String((await getDevicePushTokenAsync()).data),
  onNewToken(listener) {
    addPushTokenListener(({ data }) => listener(String(data)));
  },
  onOpened(listener) {
    const tell = (response: NotificationResponse) => {
      // The message would come again when the application's code is loaded anew.
      clearLastNotificationResponse();
      listener(getData(response));
    };
    addNotificationResponseReceivedListener(tell);
    const first = getLastNotificationResponse();
    if (first) tell(first);
  },
  async onReceivedInBackground(react) {
    defineTask(TASK, async ({ executionInfo: { appState } }) => {
      if (appState !== 'active') await react();
      return BackgroundNotificationTaskResult.NoData;
    });
    await registerTaskAsync(TASK);
  },
  // An iPhone may answer with the number below zero that has taken the last one away.
  getBadge: async () => Math.max(0, await getBadgeCountAsync()),
  async setBadge(count) {
    const change = setBadgeCountAsync(count);
    if (count >= 0) return void (await change);
    // Newer versions of iOS may ignore a number below zero, or refuse it.
    await change.catch(() => {});
    if ((await getBadgeCountAsync()) > 0) await setBadgeCountAsync(0);
  },
};

const toPermission = ({
  canAskAgain,
  granted,
  ios,
  status,
}: NotificationPermissionsStatus): PushPermission => {
  switch (ios?.status) {
    case IosAuthorizationStatus.EPHEMERAL:
    case IosAuthorizationStatus.PROVISIONAL:
      return 'limited';
    default:
      if (status === 'granted') return 'granted';
      // Allowed, but switched off in the settings: asking would show nothing.
      return canAskAgain && !granted ? 'denied' : 'blocked';
  }
};

/** On iOS the service's own fields stand beside the part that Expo reads. */
const getData = ({ notification: { request } }: NotificationResponse): PushData => {
  const { content, trigger } = request;
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return { ...payload, ...content.data };
};
