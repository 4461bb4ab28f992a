import { useNewDay } from '@korvane/instruments';
import { useIsFocused } from '@react-navigation/native';
import { useIsOnline } from './use-is-online';

/** Asks again when a new day has begun, as soon as the screen is in front and there is a network. */
export const useRefetchOnNewDay = (refetch: () => void) => {
  const isFocused = useIsFocused();
  const isOnline = useIsOnline();
  useNewDay(refetch, { isPossible: isFocused && isOnline });
};
