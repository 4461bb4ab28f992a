/** Browsers need no copies, because only the page can use its files. */
export const copyToCache = async (address: string): Promise<string> => address;
