import { useDeferredValue } from 'react';

/**
 * Whether a page must still show its placeholder. New data is rendered with low priority, so that
 * reading and scrolling stay smooth meanwhile.
 */
export const useIsDrawing = (isLoading: boolean) => {
  const wasLoading = useDeferredValue(isLoading);
  return isLoading || wasLoading;
};
