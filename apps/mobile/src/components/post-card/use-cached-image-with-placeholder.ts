import { useState } from 'react';

/** The state of a picture while it loads. After an error, the placeholder stays visible. */
export const useCachedImageWithPlaceholder = () => {
  const [{ isLoading, hasError }, setState] = useState({ isLoading: true, hasError: false });
  return {
    isLoading,
    hasError,
    onLoad: () => setState({ isLoading: false, hasError: false }),
    onError: () => setState({ isLoading: true, hasError: true }),
  };
};
