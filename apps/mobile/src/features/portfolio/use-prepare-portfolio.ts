import { useIsLoggedIn } from '@korvane/auth';
import { UserLanding } from '@korvane/gql';
import { getDashboards, prefetchDashboards, useSelectedDashboard } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useDispatch } from 'react-redux';
import type { AppStore } from '../../store';
import { useUserLanding } from '../../store/selectors/user';
import { notePreparation, prepareFirstPortfolio } from './preparation';

/**
 * Asks for what the portfolio's screen begins with while something else is still awaited. What fails
 * here is asked for again by the screen.
 */
export const usePreparePortfolio = () => {
  const queryClient = useQueryClient();
  const dispatch = useDispatch<AppStore['dispatch']>();
  const selected = useSelectedDashboard();
  const isLoggedIn = useIsLoggedIn();
  /** The application opens with it. */
  const isWanted = useUserLanding() === UserLanding.DASHBOARD;

  const prepareFirst = async () => {
    await prefetchDashboards(queryClient);
    const dashboards = getDashboards(queryClient);
    const first = dashboards.find(({ uuid }) => uuid === selected) ?? dashboards[0];
    if (first) dispatch(prepareFirstPortfolio(first.uuid));
  };

  return {
    prepareList() {
      if (!isWanted) return;
      notePreparation();
      prefetchDashboards(queryClient).catch(() => {});
    },
    /** Once it is known who is here: names and amounts follow their settings. */
    async prepareContents() {
      if (isWanted) await prepareFirst();
    },
    /** On the way to the screen. Whoever has been there has the list, and the page keeps itself new. */
    async prepareFirstOpening() {
      if (!isLoggedIn || getDashboards(queryClient).length > 0) return;
      notePreparation();
      await prepareFirst();
    },
  };
};
