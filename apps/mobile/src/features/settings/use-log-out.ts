import { useAuth, useEndServerSession } from '@korvane/auth';
import { deleteCopies, isLeftBefore, network, tellLeaving } from '@korvane/platform';
import { useQueryClient, whenSent } from '@korvane/query';
import { Logger, sleep } from '@korvane/utils';
import { ROUTE } from '../../navigation/route';
import { reset } from '../../navigation/service';
import { clearTransactionForm } from '../../store/drafts-slice';
import { clearInterruption } from '../../store/helpers-slice';
import { services } from '../../store/services';

/** How long the last changes have to arrive before the server ends the session. */
const LOGOUT_DELAY_MS = 1000;

const LOGIN_SCREEN = {
  index: 0,
  routes: [{ name: ROUTE.AUTH.stack, params: { screen: ROUTE.AUTH.LOGIN } }],
};

/**
 * Shows the login screen or the given screens, and signs out on this device at once. The server is
 * told in the background.
 */
export const useLogOut = (state?: Partial<Parameters<typeof reset>[0]>) => {
  const auth = useAuth();
  const endServerSession = useEndServerSession();
  const queryClient = useQueryClient();

  const tellServer = async (token: string) => {
    // Some servers issue the same token for the next session.
    const tell = async () => auth.getToken() === token || endServerSession(token);
    const wasOnline = network.isOnline();
    if ((await tell()) || (wasOnline && network.isOnline())) return;
    const tellOnceOnline = async () => {
      if (network.isOnline() && (await tell())) unsubscribe();
    };
    // The token isn't stored anywhere else, so these attempts end with the application.
    const unsubscribe = network.subscribe(tellOnceOnline);
    // The network may have come back during the first attempt.
    tellOnceOnline();
  };

  const end = async (token: string) => {
    const session = queryClient.getSession();
    // After this, refused changes show no error, which would seem to belong to the login.
    setTimeout(() => {
      if (queryClient.getSession() === session) queryClient.endSession();
    });
    // No time passes here, unless a change needs the answer to an earlier one.
    await pauseUntil(whenSent(queryClient));
    if (queryClient.getSession() === session) auth.leave();
    // Not after a lost session, because unsaved changes may still need their pictures.
    deleteCopies().catch(Logger.error);
    await pauseUntil();
    await tellServer(token);
  };

  return () => {
    const { dispatch } = services.store;
    const token = auth.getToken();
    // After the deletion of an account, the login screen may be open already.
    dispatch(clearInterruption());
    if (!token || queryClient.getSession().next) return;

    // Sends waiting changes while the member is still signed in.
    tellLeaving();
    reset({ ...LOGIN_SCREEN, ...state });
    dispatch(clearTransactionForm());
    end(token);
  };
};

/**
 * Waits at most for the delay, and no longer when the application is left: it may be closed then,
 * and Android stops its timers.
 */
const pauseUntil = (event: Promise<unknown> = new Promise(() => {})) =>
  isLeftBefore(Promise.race([event, sleep(LOGOUT_DELAY_MS)]));
