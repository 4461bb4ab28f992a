import { setImageAsync, setStringAsync } from 'expo-clipboard';

/** Copies a text, and returns whether that succeeded: a browser may refuse it. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);

/** Copies a picture, given as a data URL, and returns whether that succeeded. */
export const copyPicture = (address: string): Promise<boolean> =>
  setImageAsync(address.replace(/^.*?,/, '')).then(
    () => true,
    () => false,
  );
