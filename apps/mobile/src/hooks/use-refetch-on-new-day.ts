import { useNewDay } from '@korvane/instruments';
import { useIsFocused } from '@react-navigation/native';
import { useIsOnline } from './use-is-online';

/** Fetches again when a new day has begun, as soon as the screen is focused and online. */
export const useRefetchOnNewDay = (refetch: () => void) => {
  const isFocused = useIsFocused();
  const isOnline = useIsOnline();
  useNewDay(refetch, { isPossible: isFocused && isOnline });
};
