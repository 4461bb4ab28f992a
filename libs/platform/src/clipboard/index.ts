import { setImageAsync, setStringAsync } from 'expo-clipboard';

/** Whether the text can be pasted elsewhere now; a browser may refuse. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);

/** Whether the picture can be pasted elsewhere now. It is given as a data address. */
export const copyPicture = (address: string): Promise<boolean> =>
  setImageAsync(address.replace(/^.*?,/, '')).then(
    () => true,
    () => false,
  );
