/**
 * Where the local server answers. The commands that build the application say so; without them, on
 * an Android device `adb reverse tcp:4000 tcp:4000` leads there.
 */
export const LOCAL_ORIGIN = process.env.EXPO_PUBLIC_SANDBOX_ORIGIN || 'http://localhost:4000';
