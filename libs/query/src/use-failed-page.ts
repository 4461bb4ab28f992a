import { useState } from 'react';

/**
 * Returns whether loading the next page of a list has failed, and a function that watches the
 * request for it. A list requests each page once, so the user has to start another try. The failure
 * counts until the length changes, even if other lists, like those of other searches, are shown in
 * between.
 */
export const useFailedPage = (list: string, length: number) => {
  /** The length of each list whose next page has failed. */
  const [failures, setFailures] = useState<Record<string, number | undefined>>({});
  const note = (failure?: number) => setFailures((all) => ({ ...all, [list]: failure }));
  const watch = async <Page>(request: Promise<Page>): Promise<Page> => {
    note();
    try {
      return await request;
    } catch (error) {
      note(length);
      throw error;
    }
  };
  return [failures[list] === length, watch] as const;
};
