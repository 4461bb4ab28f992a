import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { useRefetchOnNewDay } from '../../hooks/use-refetch-on-new-day';
import { useRefresh } from '../../hooks/use-refresh';

/**
 * Asks for a list again after a long absence and on a new day, from whose start returns are counted.
 * Gives what does so for a finger that pulls, and whether that is going on.
 */
export const useRenewedList = (refetch: () => Promise<object>) => {
  const [refreshing, onRefresh] = useRefresh(refetch);
  useRefetchFromBackground(refetch);
  useRefetchOnNewDay(refetch);
  return { refreshing, onRefresh };
};
