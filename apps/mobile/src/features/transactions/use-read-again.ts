import { useAuth } from '@korvane/auth';
import { GET_DASHBOARDS, getDashboards, useDashboardRefetch } from '@korvane/portfolio';
import { askUntilAnswered, lookUp, useQueryClient } from '@korvane/query';
import { Logger, type Nullish } from '@korvane/utils';

/**
 * Returns a function that refetches a portfolio after a request whose result is unknown. It retries
 * until the server responds, even if the screen is closed.
 */
export const useReadAgain = () => {
  const auth = useAuth();
  const queryClient = useQueryClient();
  const { refetchDashboard } = useDashboardRefetch();

  return async (uuid: string | Nullish) => {
    const session = auth.getToken();
    const isWanted = () => Boolean(session) && auth.getToken() === session;
    const read = async () => {
      // The request may have created a portfolio.
      const ask = () => queryClient.query(GET_DASHBOARDS, lookUp());
      await askUntilAnswered(ask, { isWanted });
      const isThere = getDashboards(queryClient).some((dashboard) => dashboard.uuid === uuid);
      if (uuid && isThere && isWanted()) await refetchDashboard(uuid);
    };
    // The screens that show the data report the error.
    await read().catch(Logger.error);
  };
};
