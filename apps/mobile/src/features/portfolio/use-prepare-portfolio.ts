import { useIsLoggedIn } from '@korvane/auth';
import { getDashboards, prefetchDashboards, useSelectedDashboard } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useDispatch } from 'react-redux';
import type { AppStore } from '../../store';
import { beginPortfolio, notePreparation } from './preparation';

/**
 * Returns a function that requests the first data of the portfolio screen before it opens. The
 * screen repeats requests that fail.
 */
export const usePreparePortfolio = () => {
  const queryClient = useQueryClient();
  const dispatch = useDispatch<AppStore['dispatch']>();
  const selected = useSelectedDashboard();
  const isLoggedIn = useIsLoggedIn();

  /**
   * Resolve `isReady` when the user's settings are known, because names and amounts depend on them.
   */
  return async (isReady: Promise<boolean> | boolean = true) => {
    // If the list is cached, the user has opened the screen before, and it refetches its data
    // itself.
    if (!isLoggedIn || getDashboards(queryClient).length > 0) return;
    notePreparation();
    const [isStaying] = await Promise.all([isReady, prefetchDashboards(queryClient)]);
    if (!isStaying) return;
    const dashboards = getDashboards(queryClient);
    const first = dashboards.find(({ uuid }) => uuid === selected) ?? dashboards[0];
    if (first) await dispatch(beginPortfolio(first.uuid, 'preparation'));
  };
};
