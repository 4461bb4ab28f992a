import { useNewDay } from '@korvane/instruments';
import { useIsFocused } from '@react-navigation/native';
import { useIsOnline } from '../../hooks/use-is-online';
import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { useRefresh } from '../../hooks/use-refresh';

/**
 * Asks for a list again after a long absence and on a new day, from whose start returns are counted.
 * Gives what does so for a finger that pulls, and whether that is going on.
 */
export const useRenewedList = (refetch: () => Promise<object>) => {
  const isFocused = useIsFocused();
  const isOnline = useIsOnline();
  const [refreshing, onRefresh] = useRefresh(refetch);
  useRefetchFromBackground(refetch);
  useNewDay(refetch, { isPossible: isFocused && isOnline });
  return { refreshing, onRefresh };
};
