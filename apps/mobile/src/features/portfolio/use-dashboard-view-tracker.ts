import { DashboardFields, getDashboardEventParams, useDashboard } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Analytics, EVENTS } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { useForegroundTransition } from '../../hooks/use-foreground-transition';
import type { RootState } from '../../store';

/** Counts each time that somebody sees the contents of a portfolio. */
export const useDashboardViewTracker = (uuid: string, active: boolean) => {
  const queryClient = useQueryClient();
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const isLoaded = useDashboard(uuid, DashboardFields.LOADED);
  const isFailed = useDashboard(uuid, DashboardFields.FAILED);
  const isSeen = isFocused && active && isLoaded && !isFailed;

  const track = () => {
    if (!isSeen) return;
    Analytics.log(EVENTS.DASHBOARD_VIEWED, getDashboardEventParams(queryClient, store, uuid));
  };
  const trackAppearance = useEffectEvent(track);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time it comes into sight.
  useEffect(() => trackAppearance(), [isSeen]);
  useForegroundTransition(track, { delay: 0 });
};
