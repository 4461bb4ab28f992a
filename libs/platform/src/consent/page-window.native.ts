import { openAuthSessionAsync } from 'expo-web-browser';

/** Shows a page above the application until it leads back; without an answer, somebody closed it. */
export const openPage = async (
  address: string,
  returnAddress: string,
): Promise<string | undefined> => {
  const result = await openAuthSessionAsync(address, returnAddress);
  return result.type === 'success' ? result.url : undefined;
};
