import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

export const secureStorage = {
  get: getItemAsync,
  set: setItemAsync,
  remove: deleteItemAsync,
  /** There is only one window. */
  watch(_key: string, _listener: (value: string | null) => void): void {},
};
