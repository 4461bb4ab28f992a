import { getPollIntervalByPeriod } from '@korvane/instruments';
import { TimeseriesPeriod } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { useRefetchOnNewDay } from '../../hooks/use-refetch-on-new-day';
import { useRefresh } from '../../hooks/use-refresh';

/** The rows show the prices of a day, as the chart of an instrument does at first. */
const INTERVAL_MS = getPollIntervalByPeriod(TimeseriesPeriod.INTRADAY);

/**
 * Refetches a list after a long absence and on a new day, when daily returns start again. While the
 * list is visible, `renew` keeps its charts current. Returns the props for "pull to refresh".
 */
export const useRenewedList = (
  refetch: () => Promise<object>,
  renew: () => Promise<unknown> = refetch,
) => {
  const [refreshing, onRefresh] = useRefresh(refetch);
  useRefetchFromBackground(refetch);
  useRefetchOnNewDay(refetch);

  const isFocused = useIsFocused();
  const renewIfVisible = useEffectEvent(() => {
    if (AppState.currentState !== 'background') renew();
  });
  useEffect(() => {
    if (!isFocused) return;
    const timer = setInterval(() => renewIfVisible(), INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isFocused]);
  return { refreshing, onRefresh };
};
