import Constants from 'expo-constants';

/** The application's id on Android, with which the names of its resources begin. */
export const APPLICATION_ID = Constants.expoConfig?.android?.package ?? '';
