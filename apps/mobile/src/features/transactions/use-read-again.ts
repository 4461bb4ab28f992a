import { useAuth } from '@korvane/auth';
import { GET_DASHBOARDS, getDashboards, useDashboardRefetch } from '@korvane/portfolio';
import { askUntilAnswered, useQueryClient } from '@korvane/query';
import { Logger, type Nullish } from '@korvane/utils';

/**
 * Gives a function for changes of which nobody knows whether the server has made them. It reads the
 * portfolio again as soon as the server can be reached, though the screen may be closed by then.
 */
export const useReadAgain = () => {
  const auth = useAuth();
  const queryClient = useQueryClient();
  const { refetchDashboard } = useDashboardRefetch();

  return async (uuid: string | Nullish) => {
    const session = auth.getToken();
    const isWanted = () => Boolean(session) && auth.getToken() === session;
    const read = async () => {
      // There may be a new portfolio, too.
      const ask = () => queryClient.query(GET_DASHBOARDS, { fetchPolicy: 'network-only' });
      await askUntilAnswered(ask, { isWanted });
      const isThere = getDashboards(queryClient).some((dashboard) => dashboard.uuid === uuid);
      if (uuid && isThere && isWanted()) await refetchDashboard(uuid);
    };
    // What fails now says so where it is shown.
    await read().catch(Logger.error);
  };
};
