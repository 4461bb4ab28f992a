import { createUseSubscriptions } from '@korvane/portfolio';
import { runAfterInteractions } from '@korvane/utils';
import { useCurrency } from '../../store/selectors/settings';

/** Lets a portfolio follow the market for as long as it is looked at. */
export const useDashboardSubscription = createUseSubscriptions({
  useCurrency,
  runAfterInteractions,
  positionsUpdateMs: 1750,
  breakdownsUpdateMs: 10_000,
});
