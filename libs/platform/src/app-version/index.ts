import Constants from 'expo-constants';

/** The application's version, such as "1.2.3". */
export const APP_VERSION = Constants.expoConfig?.version ?? '';
