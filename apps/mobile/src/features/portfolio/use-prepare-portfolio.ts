import { useIsLoggedIn } from '@korvane/auth';
import { getDashboards, prefetchDashboards, useSelectedDashboard } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useDispatch } from 'react-redux';
import type { AppStore } from '../../store';
import { beginPortfolio, notePreparation } from './preparation';

/**
 * Gives what asks for all that the portfolio's screen begins with, while something else is still
 * awaited. What fails here is asked for again by the screen.
 */
export const usePreparePortfolio = () => {
  const queryClient = useQueryClient();
  const dispatch = useDispatch<AppStore['dispatch']>();
  const selected = useSelectedDashboard();
  const isLoggedIn = useIsLoggedIn();

  /** Names and amounts follow the settings of the person, who may have to be known first. */
  return async (isReady: Promise<boolean> | boolean = true) => {
    // Whoever has been there has the list, and the page keeps itself new.
    if (!isLoggedIn || getDashboards(queryClient).length > 0) return;
    notePreparation();
    const [isStaying] = await Promise.all([isReady, prefetchDashboards(queryClient)]);
    if (!isStaying) return;
    const dashboards = getDashboards(queryClient);
    const first = dashboards.find(({ uuid }) => uuid === selected) ?? dashboards[0];
    if (first) await dispatch(beginPortfolio(first.uuid, 'preparation'));
  };
};
