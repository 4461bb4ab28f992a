import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onFollowedLink } from '../utils/followed-links';
import { useForegroundTransition } from './use-foreground-transition';
import { useIsOnline } from './use-is-online';
import { useRefetchWhenPossible } from './use-refetch-when-possible';

/** After this time in the background, the data of a screen is old. */
const FRESH_MS = 300_000;

/**
 * Fetches again after a long time in the background, as soon as the screen is focused, and when a
 * link or a push message leads to the open screen.
 */
export const useRefetchFromBackground = (refetch: () => void) => {
  const isFocused = useIsFocused();
  useForegroundTransition(useRefetchWhenPossible(isFocused, refetch), { delay: FRESH_MS });
  const refetchOnceOnline = useRefetchWhenPossible(useIsOnline(), refetch);
  const handleLink = useEffectEvent(() => {
    if (isFocused) refetchOnceOnline();
  });
  useEffect(() => onFollowedLink(() => handleLink()), []);
};

/** The same, but also waits for the network. */
export const useRefetchFromBackgroundWhenConnected = (
  refetch: () => void,
  { delay = FRESH_MS }: { delay?: number } = {},
) => {
  const isFocused = useIsFocused();
  const isOnline = useIsOnline();
  useForegroundTransition(useRefetchWhenPossible(isFocused && isOnline, refetch), { delay });
};
