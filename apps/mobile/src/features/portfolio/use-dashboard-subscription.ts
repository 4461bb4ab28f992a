import { createUseSubscriptions, useSharedCoveredDashboard } from '@korvane/portfolio';
import { runAfterInteractions } from '@korvane/utils';
import { useCurrency } from '../../store/selectors/settings';

const useSubscriptions = createUseSubscriptions({
  useCurrency,
  runAfterInteractions,
  positionsUpdateMs: 1750,
  breakdownsUpdateMs: 10_000,
});

/**
 * Lets a portfolio follow the market for as long as it is looked at. One whose owner hides the
 * amounts stands still.
 */
export const useDashboardSubscription = (uuid: string, isSeen: boolean) =>
  useSubscriptions(uuid, !useSharedCoveredDashboard(uuid) && isSeen);
