import { UserLanding } from '@korvane/gql';
import { prefetchDashboards } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useUserLanding } from '../../store/selectors/user';
import { notePreparation } from './preparation';

const loadScreens = () => import('./DashboardStack');

/**
 * For whom the application opens with the portfolio: fetches what the screen begins with while the
 * start still waits for something else. What fails here is asked for again by the screen.
 */
export const usePreparePortfolio = () => {
  const queryClient = useQueryClient();
  const landing = useUserLanding();
  return () => {
    if (landing !== UserLanding.DASHBOARD) return;
    loadScreens().catch(() => {});
    notePreparation();
    prefetchDashboards(queryClient).catch(() => {});
  };
};
