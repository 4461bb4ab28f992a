/**
 * Returns undefined for a text that isn't an address. Web views of older phones lack `URL.canParse`.
 */
export const readUrl = (address: string, base?: string): URL | undefined => {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
};
