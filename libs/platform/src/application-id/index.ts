import Constants from 'expo-constants';

/** Under which Android knows the application; it starts the names of its resources. */
export const APPLICATION_ID = Constants.expoConfig?.android?.package ?? '';
