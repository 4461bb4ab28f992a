import { Networking } from 'react-native';

/**
 * Deletes the cookies of all pages in web views. On iOS, these are the application's own cookies:
 * `PageFrame` gives them to its pages, and gets them back from there.
 */
export const clearPageCookies = () =>
  new Promise<void>((resolve) => Networking.clearCookies(() => resolve()));
