import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useForegroundTransition } from './use-foreground-transition';
import { useIsOnline } from './use-is-online';

/** After this many milliseconds away, what a screen shows is old. */
const FRESH_FOR = 300_000;

/** Asks again after a long absence, as soon as the screen is in front. */
export const useRefetchFromBackground = (refetch: () => void) =>
  useRefetchWhen(useIsFocused(), refetch, FRESH_FOR);

/** Waits for the network as well. */
export const useRefetchFromBackgroundWhenConnected = (
  refetch: () => void,
  { delay = FRESH_FOR }: { delay?: number } = {},
) => {
  const isFocused = useIsFocused();
  const isOnline = useIsOnline();
  useRefetchWhen(isFocused && isOnline, refetch, delay);
};

const useRefetchWhen = (isPossible: boolean, refetch: () => void, delay: number) => {
  const isDue = useRef(false);
  const refetchIfDue = useEffectEvent(() => {
    if (!isDue.current || !isPossible) return;
    isDue.current = false;
    refetch();
  });
  useForegroundTransition(
    () => {
      isDue.current = true;
      refetchIfDue();
    },
    { delay },
  );
  useEffect(() => {
    if (isPossible) refetchIfDue();
  }, [isPossible]);
};
