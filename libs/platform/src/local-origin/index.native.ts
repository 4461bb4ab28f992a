/**
 * The origin of the local server, set by the commands that build the application. An Android device
 * reaches the default one after `adb reverse tcp:4000 tcp:4000`.
 */
export const LOCAL_ORIGIN = process.env.EXPO_PUBLIC_SANDBOX_ORIGIN || 'http://localhost:4000';
