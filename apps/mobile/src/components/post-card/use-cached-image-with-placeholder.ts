import { useState } from 'react';

/** How far a picture is: on its way, seen or failed. */
export const useCachedImageWithPlaceholder = () => {
  const [{ isLoading, hasError }, setState] = useState({ isLoading: true, hasError: false });
  return {
    isLoading,
    hasError,
    onLoad: () => setState({ isLoading: false, hasError: false }),
    onError: () => setState({ isLoading: true, hasError: true }),
  };
};
