import type { Currency } from '@korvane/gql';
import {
  AGGREGATED,
  GET_DASHBOARDS,
  getDashboards,
  useDashboardHardRefresh,
} from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { userCurrencySelector } from '@korvane/settings';
import { useCurrency } from '@korvane/settings/choices';
import { useStore } from 'react-redux';
import { useChoice } from '../../../hooks/use-choice';
import type { AppStore } from '../../../store';
import { setCurrency } from '../../../store/settings-slice';

/** Gives a function that shows all amounts in another currency, and keeps that with the person. */
export const useCurrencyChange = () => {
  const queryClient = useQueryClient();
  const { dispatch, getState } = useStore() as AppStore;
  const { hardRefreshDashboard } = useDashboardHardRefresh();
  const { update } = useCurrency();

  return useChoice<string>({
    // Not only when it is stored: whoever is back at a portfolio by then would see that go again.
    show(currency) {
      dispatch(setCurrency(currency as Currency));
      const all = getDashboards(queryClient).map(({ uuid }) => uuid);
      hardRefreshDashboard(getState().dashboard.selected || AGGREGATED, all);
    },
    async save(currency) {
      await update(currency);
      // Allowances are told in it.
      queryClient.refetchQueries([GET_DASHBOARDS]).catch(() => {});
      return userCurrencySelector(queryClient);
    },
  });
};
