import { useAuth, useLogOut as useBaseLogOut, useEndServerSession } from '@korvane/auth';
import { IS_WEB, network, tellLeaving } from '@korvane/platform';
import { useQueryClient } from '@korvane/query';
import { ROUTE } from '../../navigation/route';
import { reset } from '../../navigation/service';
import { clearTransactionForm } from '../../store/drafts-slice';
import { services } from '../../store/services';

const DELAY_MS = 1000;

const LOGIN_SCREEN = {
  index: 0,
  routes: [{ name: ROUTE.AUTH.stack, params: { screen: ROUTE.AUTH.LOGIN } }],
};

/** Shows the login screen, or what the caller puts in its place, and signs out behind it. */
export const useLogOut = (state?: Partial<Parameters<typeof reset>[0]>) => {
  const auth = useAuth();
  const logOut = useBaseLogOut();
  const endServerSession = useEndServerSession();
  const queryClient = useQueryClient();

  return () => {
    // What still waits to be sent is sent while this person is signed in.
    tellLeaving();
    // From then on, a refusal would be read as one of the login.
    setTimeout(() => queryClient.endSession());
    reset({ ...LOGIN_SCREEN, ...state });
    services.store.dispatch(clearTransactionForm());
    const token = auth.getToken();
    if (!token) return;

    // Closing the page during the delay signs out as well.
    const endWithPage = () => {
      endServerSession(token);
      auth.logout();
      // The page has no time left for the usual delay.
      services.persistor.save();
    };
    const timer = setTimeout(async () => {
      if ((await logOut()) || network.isOnline()) return;
      // The token is kept nowhere else, so this lasts no longer than the page.
      const unsubscribe = network.subscribe(async () => {
        if (!network.isOnline()) return;
        // Some servers give the next session the same token.
        if (auth.getToken() === token || (await endServerSession(token))) unsubscribe();
      });
    }, DELAY_MS);
    // A sign-in during the delay has ended this session already; the timer must not end the new one.
    const stop = (isLoggedIn: boolean) => {
      if (isLoggedIn) return;
      clearTimeout(timer);
      auth.off('state-changed', stop);
      if (IS_WEB) removeEventListener('pagehide', endWithPage);
    };
    auth.on('state-changed', stop);
    if (IS_WEB) addEventListener('pagehide', endWithPage);
  };
};
