/* Browsers need no copies, because only the page can use its files. */

export const copyToCache = async (address: string): Promise<string> => address;
export const deleteCopy = async (_address: string): Promise<void> => {};
export const deleteCopies = async (): Promise<void> => {};
