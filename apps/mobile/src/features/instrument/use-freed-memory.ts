import { useQueryClientCache } from '@korvane/query';
import { runAfterInteractions } from '@korvane/utils';
import { useEffect } from 'react';

/** Each closed instrument leaves about 2 MB. */
const MOST_CLOSED = 10;

let closed = 0;

/**
 * Frees memory after some instruments were closed, because the API's cache remembers how it has read
 * each point of their charts.
 */
export const useFreedMemory = () => {
  const cache = useQueryClientCache();
  useEffect(
    () => () => {
      closed += 1;
      if (closed < MOST_CLOSED) return;
      closed = 0;
      runAfterInteractions(() => cache.forgetReads());
    },
    [cache],
  );
};
