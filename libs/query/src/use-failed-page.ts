import { useState } from 'react';

/**
 * Whether the page after what a list shows did not come, and a function that watches a request for it.
 * A list asks but once for what follows: from there, somebody has to ask again.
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
