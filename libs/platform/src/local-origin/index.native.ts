/** Where the local server answers; on an Android device `adb reverse tcp:4000 tcp:4000` leads there. */
export const LOCAL_ORIGIN = 'http://localhost:4000';
