/** Makes this device known for push messages, where they are allowed; none are sent yet. */
export const updateFirebaseToken = async (): Promise<void> => {};

/** The occasions on which somebody is asked whether messages may be sent. */
export const PushActivationSource = { ONBOARDING: 'reminder_push-opt_in' } as const;

type Registration = { source: string; onCompleted(): void };

/** Asks whether messages may be sent, and goes on whatever the answer is; nobody is asked yet. */
export const register = async ({ onCompleted }: Registration) => onCompleted();

/** Opens what a message is about when somebody has pressed it. */
export const initialize = () => {};

/** The number on the application's icon. */
export const useAppBadgeSync = () => {};

const reminder = { setup(_store: object) {} };

/** Asks at a good moment whether messages may be sent. */
export const PushReminder = { instance: () => reminder };
export const PushReminderContainer = () => null;

/** Gives a function that asks who wants to hear of others whether messages may be sent. */
export const useShowSocialPushReminder = () => showNothing;
const showNothing = () => {};
