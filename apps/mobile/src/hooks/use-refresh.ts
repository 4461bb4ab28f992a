import { useState } from 'react';

/** Asks again for what a list shows, and whether that is going on. */
export const useRefresh = <Data>(
  refetch: () => Promise<{ data?: Data }>,
  onData?: (data: Data | undefined) => void,
) => {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    // A failure leaves what was there, and the query tells of it.
    await refetch().then(
      ({ data }) => onData?.(data),
      () => {},
    );
    setIsRefreshing(false);
  };
  return [isRefreshing, refresh] as const;
};
