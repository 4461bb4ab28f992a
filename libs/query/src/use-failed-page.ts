import { useState } from 'react';

/**
 * Returns whether loading the next page of a list has failed, and a function that watches the
 * request for it. A list requests each page once, so the user has to start another try. The key
 * names the list and its length: after a change of either, the failure no longer counts.
 */
export const useFailedPage = (key: string) => {
  const [failedKey, setFailedKey] = useState<string>();
  const watch = async <Page>(request: Promise<Page>): Promise<Page> => {
    setFailedKey(undefined);
    try {
      return await request;
    } catch (error) {
      setFailedKey(key);
      throw error;
    }
  };
  return [failedKey === key, watch] as const;
};
