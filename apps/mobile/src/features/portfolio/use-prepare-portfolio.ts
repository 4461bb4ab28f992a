import { UserLanding } from '@korvane/gql';
import { getDashboards, prefetchDashboards, useSelectedDashboard } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useDispatch } from 'react-redux';
import type { AppStore } from '../../store';
import { useUserLanding } from '../../store/selectors/user';
import { notePreparation, prepareFirstPortfolio } from './preparation';

/**
 * For whom the application opens with the portfolio: asks for what the screen begins with while the
 * start still waits for something else. What fails here is asked for again by the screen.
 */
export const usePreparePortfolio = () => {
  const queryClient = useQueryClient();
  const dispatch = useDispatch<AppStore['dispatch']>();
  const selected = useSelectedDashboard();
  const isWanted = useUserLanding() === UserLanding.DASHBOARD;
  return {
    prepareList() {
      if (!isWanted) return;
      notePreparation();
      prefetchDashboards(queryClient).catch(() => {});
    },
    /** Once it is known who is here: names and amounts follow their settings. */
    async prepareContents() {
      if (!isWanted) return;
      await prefetchDashboards(queryClient);
      const dashboards = getDashboards(queryClient);
      const first = dashboards.find(({ uuid }) => uuid === selected) ?? dashboards[0];
      if (first) dispatch(prepareFirstPortfolio(first.uuid));
    },
  };
};
