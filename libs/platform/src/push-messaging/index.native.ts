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
  unregisterForNotificationsAsync,
} from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import type { PushData, PushMessaging, PushPermission } from './push-messaging';

/** The system stores this name to find the task at the next start. */
const TASK = 'received-message';

/** Resolves when the device is no longer being unregistered. */
let unregistered = Promise.resolve();

export const pushMessaging: PushMessaging = {
  isSupported: true,
  getPermission: async () => toPermission(await getPermissionsAsync()),
  requestPermission: async () => toPermission(await requestPermissionsAsync()),
  async getToken() {
    // Until then, Android could return the token that it is deleting.
    await unregistered;
    return String((await getDevicePushTokenAsync()).data);
  },
  onNewToken(listener) {
    addPushTokenListener(({ data }) => listener(String(data)));
  },
  unregister() {
    unregistered = unregisterForNotificationsAsync().catch(() => {});
  },
  onOpened(listener) {
    const handleResponse = (response: NotificationResponse) => {
      // Otherwise the message would arrive again when the application's code is reloaded.
      clearLastNotificationResponse();
      listener(getData(response));
    };
    addNotificationResponseReceivedListener(handleResponse);
    const first = getLastNotificationResponse();
    if (first) handleResponse(first);
  },
  async onReceivedInBackground(react) {
    defineTask(TASK, async ({ executionInfo: { appState } }) => {
      if (appState !== 'active') await react();
      return BackgroundNotificationTaskResult.NoData;
    });
    await registerTaskAsync(TASK);
  },
  // On iOS this can be the negative number with which the badge was removed.
  getBadge: async () => Math.max(0, await getBadgeCountAsync()),
  async setBadge(count) {
    const change = setBadgeCountAsync(count);
    if (count >= 0) return void (await change);
    // Newer versions of iOS may ignore or refuse a negative number.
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
      // Granted, but switched off in the settings: a request would show no dialog.
      return canAskAgain && !granted ? 'denied' : 'blocked';
  }
};

/** On iOS, Expo reads only a part of the message; the other fields are in the payload. */
const getData = ({ notification: { request } }: NotificationResponse): PushData => {
  const { content, trigger } = request;
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return { ...payload, ...content.data };
};
