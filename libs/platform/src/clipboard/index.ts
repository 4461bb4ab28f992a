import { setStringAsync } from 'expo-clipboard';

/** Whether the text can be pasted elsewhere now; a browser may refuse. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
