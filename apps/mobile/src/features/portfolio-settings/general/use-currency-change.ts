import type { Currency } from '@korvane/gql';
import {
  AGGREGATED,
  GET_DASHBOARDS,
  getDashboards,
  useDashboardHardRefresh,
} from '@korvane/portfolio';
import { takeTurn, useQueryClient } from '@korvane/query';
import { userCurrencySelector } from '@korvane/settings';
import { useCurrency } from '@korvane/settings/choices';
import { useStore } from 'react-redux';
import { useChoice } from '../../../hooks/use-choice';
import type { AppStore } from '../../../store';
import { setCurrency } from '../../../store/settings-slice';

/**
 * Returns a function that changes the currency of all amounts and stores it in the user's settings.
 */
export const useCurrencyChange = () => {
  const queryClient = useQueryClient();
  const { dispatch, getState } = useStore() as AppStore;
  const { hardRefreshDashboard } = useDashboardHardRefresh();
  const { update } = useCurrency();

  return useChoice<string>({
    // Refreshes at once and not after saving, because the user may have opened a portfolio by then.
    show(currency) {
      dispatch(setCurrency(currency as Currency));
      const all = getDashboards(queryClient).map(({ uuid }) => uuid);
      hardRefreshDashboard(getState().dashboard.selected || AGGREGATED, all);
    },
    async save(currency) {
      await update(currency);
      // The tax allowances are returned in the user's currency. One that was entered meanwhile is
      // saved first.
      takeTurn(queryClient, { records: ['User'] }, () =>
        queryClient.refetchQueries([GET_DASHBOARDS]),
      ).catch(() => {});
      return userCurrencySelector(queryClient);
    },
  });
};
