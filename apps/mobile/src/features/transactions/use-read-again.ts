import { useAuth } from '@korvane/auth';
import { network } from '@korvane/platform';
import { GET_DASHBOARDS, getDashboards, useDashboardRefetch } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Logger, type Nullish } from '@korvane/utils';

const FIRST_WAIT_MS = 1000;
const LONGEST_WAIT_MS = 30_000;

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
    let wait = FIRST_WAIT_MS;
    while (session && auth.getToken() === session) {
      try {
        // There may be a new portfolio, too.
        await queryClient.query(GET_DASHBOARDS, { fetchPolicy: 'network-only' });
        break;
      } catch {
        await waitForNetwork(wait);
        wait = Math.min(wait * 2, LONGEST_WAIT_MS);
      }
    }
    if (auth.getToken() !== session) return;
    const isThere = getDashboards(queryClient).some((dashboard) => dashboard.uuid === uuid);
    // What fails now says so where it is shown.
    if (uuid && isThere) await refetchDashboard(uuid).catch(Logger.error);
  };
};

/** Until there is one again, but no longer than that. */
const waitForNetwork = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    const unsubscribe = network.subscribe(() => {
      if (network.isOnline()) end();
    });
  });
