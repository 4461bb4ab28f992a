import { useState } from 'react';

/** Fetches a list again, and says whether that is in progress. */
export const useRefresh = <Data>(
  refetch: () => Promise<{ data?: Data }>,
  onData?: (data: Data | undefined) => void,
) => {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    // After a failure, the old data stays, and the query reports the error.
    await refetch().then(
      ({ data }) => onData?.(data),
      () => {},
    );
    setIsRefreshing(false);
  };
  return [isRefreshing, refresh] as const;
};
