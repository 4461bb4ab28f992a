import type { AppStore } from '../start/store';

/** Makes this device known for push messages, where they are allowed; none are sent yet. */
export const updateFirebaseToken = async (): Promise<void> => {};

/** Opens what a message is about when somebody has pressed it. */
export const initialize = () => {};

/** The number on the application's icon. */
export const useAppBadgeSync = () => {};

const reminder = { setup(_store: AppStore) {} };

/** Asks at a good moment whether messages may be sent. */
export const PushReminder = { instance: () => reminder };
export const PushReminderContainer = () => null;
