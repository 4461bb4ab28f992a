import { openAuthSessionAsync } from 'expo-web-browser';

/**
 * Opens a page over the application until it reaches the return address. Returns the full address,
 * or undefined if the user has closed the page.
 */
export const openConsentPage = async (
  address: string,
  returnAddress: string,
): Promise<string | undefined> => {
  const result = await openAuthSessionAsync(address, returnAddress);
  return result.type === 'success' ? result.url : undefined;
};
