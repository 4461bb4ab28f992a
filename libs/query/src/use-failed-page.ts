import { useState } from 'react';

/**
 * Returns whether loading the next page of a list has failed, and a function that watches the
 * request for it. A list requests each page once, so the user has to start another try.
 */
export const useFailedPage = (shown: object | undefined) => {
  const [failedAt, setFailedAt] = useState<object>();
  const watch = async <Page>(request: Promise<Page>): Promise<Page> => {
    setFailedAt(undefined);
    try {
      return await request;
    } catch (error) {
      setFailedAt(shown);
      throw error;
    }
  };
  return [failedAt !== undefined && failedAt === shown, watch] as const;
};
