import { useIsFocused } from '@react-navigation/native';
import { useForegroundTransition } from './use-foreground-transition';
import { useIsOnline } from './use-is-online';
import { useRefetchWhenPossible } from './use-refetch-when-possible';

/** After this many milliseconds away, what a screen shows is old. */
const FRESH_FOR = 300_000;

/** Asks again after a long absence, as soon as the screen is in front. */
export const useRefetchFromBackground = (refetch: () => void) =>
  useForegroundTransition(useRefetchWhenPossible(useIsFocused(), refetch), { delay: FRESH_FOR });

/** Waits for the network as well. */
export const useRefetchFromBackgroundWhenConnected = (
  refetch: () => void,
  { delay = FRESH_FOR }: { delay?: number } = {},
) => {
  const isFocused = useIsFocused();
  const isOnline = useIsOnline();
  useForegroundTransition(useRefetchWhenPossible(isFocused && isOnline, refetch), { delay });
};
