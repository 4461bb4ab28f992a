import {
  DashboardFields,
  getDashboardEventParams,
  getSharedDashboardEventParams,
  useDashboard,
} from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Analytics, EVENTS } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { UserAnalytic, useCreateEvent } from '../../hooks/use-create-event';
import { EVERY_RETURN, useForegroundTransition } from '../../hooks/use-foreground-transition';
import type { RootState } from '../../store';

/**
 * Logs each view of a portfolio's contents. Owners of shared portfolios see the number of views.
 */
export const useDashboardViewTracker = (uuid: string, active: boolean, shared: boolean) => {
  const queryClient = useQueryClient();
  const store = useStore<RootState>();
  const createEvent = useCreateEvent();
  const isFocused = useIsFocused();
  const isLoaded = useDashboard(uuid, DashboardFields.LOADED);
  const isFailed = useDashboard(uuid, DashboardFields.FAILED);
  const isSeen = isFocused && active && isLoaded && !isFailed;

  const track = () => {
    if (!isSeen) return;
    if (!shared) {
      Analytics.log(EVENTS.DASHBOARD_VIEWED, getDashboardEventParams(queryClient, store, uuid));
      return;
    }
    const params = getSharedDashboardEventParams(queryClient, store, uuid);
    Analytics.log(EVENTS.SHARED_DASHBOARD_VIEWED, params);
    createEvent({ data: { code: uuid }, event_name: UserAnalytic.SHARED_DASHBOARD_VIEWED });
  };
  const trackAppearance = useEffectEvent(track);
  // biome-ignore lint/correctness/useExhaustiveDependencies: logs once per appearance.
  useEffect(() => trackAppearance(), [isSeen]);
  useForegroundTransition(track, EVERY_RETURN);
};
