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
 * Subscribes a portfolio to live prices while it is visible, unless its owner hides the amounts.
 */
export const useDashboardSubscription = (uuid: string, isSeen: boolean) =>
  useSubscriptions(uuid, !useSharedCoveredDashboard(uuid) && isSeen);
