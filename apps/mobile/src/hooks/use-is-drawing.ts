import { useDeferredValue } from 'react';

/**
 * Whether a page still shows what holds its place. What has just arrived is drawn in small steps, so
 * that somebody who reads or scrolls meanwhile isn't held up.
 */
export const useIsDrawing = (isLoading: boolean) => {
  const wasLoading = useDeferredValue(isLoading);
  return isLoading || wasLoading;
};
