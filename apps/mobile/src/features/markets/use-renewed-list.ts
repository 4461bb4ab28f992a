import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { useRefetchOnNewDay } from '../../hooks/use-refetch-on-new-day';
import { useRefresh } from '../../hooks/use-refresh';

/**
 * Refetches a list after a long absence and on a new day, when daily returns start again. Returns
 * the props for "pull to refresh".
 */
export const useRenewedList = (refetch: () => Promise<object>) => {
  const [refreshing, onRefresh] = useRefresh(refetch);
  useRefetchFromBackground(refetch);
  useRefetchOnNewDay(refetch);
  return { refreshing, onRefresh };
};
