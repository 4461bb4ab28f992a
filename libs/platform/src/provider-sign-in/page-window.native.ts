import { openAuthSessionAsync } from 'expo-web-browser';

const APPLICATION = 'com.korvane.app://signed-in';

/** Providers send people back to web pages only; this one leads on to the application. */
export const getReturnAddress = (webApplication: string) => `${webApplication}/signed-in.html`;

/** Shows a page above the application until it leads back; without an answer, somebody closed it. */
export const openPage = async (
  address: string,
  _returnAddress: string,
): Promise<string | undefined> => {
  const result = await openAuthSessionAsync(address, APPLICATION);
  return result.type === 'success' ? result.url : undefined;
};
