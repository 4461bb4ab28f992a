import { requireNativeModule } from 'expo';
import {
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  BackgroundNotificationTaskResult,
  clearLastNotificationResponse,
  dismissAllNotificationsAsync,
  getBadgeCountAsync,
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
import { network } from '../network';
import type { PushData, PushMessaging, PushPermission } from './push-messaging';

/** The system stores this name to find the task at the next start. */
const TASK = 'received-message';

/**
 * `getDevicePushTokenAsync` of expo-notifications 58.1 shares its request until that is answered.
 * Without a network, an iPhone doesn't answer, and after `unregister` it never would. So each call
 * here sends a new request.
 */
const registration = requireNativeModule<{ getDevicePushTokenAsync(): Promise<string> }>(
  'ExpoPushTokenManager',
);
/** The code with which a request is rejected on iOS when a newer one replaces it. */
const REPLACED = 'E_PROMISE_REPLACED';

/** Resolves when the device is no longer being unregistered. */
let unregistered = Promise.resolve();
/** Ends the wait for a network in which the device can be unregistered. */
let stopWaiting = () => {};

const unregister = () => {
  stopWaiting();
  unregistered = unregisterForNotificationsAsync().catch(() => {
    // Android can't do it without a network.
    if (network.isOnline()) return;
    stopWaiting = network.subscribe(() => {
      if (network.isOnline()) unregister();
    });
  });
};

export const pushMessaging: PushMessaging = {
  isSupported: true,
  getPermission: async () => toPermission(await getPermissionsAsync()),
  requestPermission: async () => toPermission(await requestPermissionsAsync()),
  async getToken() {
    // Until then, Android could return the token that it is deleting.
    await unregistered;
    stopWaiting();
    try {
      return await registration.getDevicePushTokenAsync();
    } catch (error) {
      if ((error as { code?: string }).code !== REPLACED) throw error;
      return new Promise(() => {});
    }
  },
  onNewToken(listener) {
    addPushTokenListener(({ data }) => listener(String(data)));
  },
  unregister() {
    dismissAllNotificationsAsync().catch(() => {});
    unregister();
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
