import { useAuth, useLogOut as useBaseLogOut, useEndServerSession } from '@korvane/auth';
import { IS_WEB, network, tellLeaving } from '@korvane/platform';
import { useQueryClient } from '@korvane/query';
import { ROUTE } from '../../navigation/route';
import { reset } from '../../navigation/service';
import { clearTransactionForm } from '../../store/drafts-slice';
import { clearInterruption } from '../../store/helpers-slice';
import { services } from '../../store/services';

const LOGOUT_DELAY_MS = 1000;

const LOGIN_SCREEN = {
  index: 0,
  routes: [{ name: ROUTE.AUTH.stack, params: { screen: ROUTE.AUTH.LOGIN } }],
};

/** Shows the login screen or the given screens at once, and signs out in the background. */
export const useLogOut = (state?: Partial<Parameters<typeof reset>[0]>) => {
  const auth = useAuth();
  const logOut = useBaseLogOut();
  const endServerSession = useEndServerSession();
  const queryClient = useQueryClient();

  return () => {
    const { dispatch } = services.store;
    const token = auth.getToken();
    const session = queryClient.getSession();
    // After the deletion of an account, the login screen may be open already.
    dispatch(clearInterruption());
    if (!token || session.next) return;

    // Sends waiting changes while the member is still signed in.
    tellLeaving();
    // After this, refused changes show no error, which would seem to belong to the login.
    setTimeout(() => {
      if (queryClient.getSession() === session) queryClient.endSession();
    });
    reset({ ...LOGIN_SCREEN, ...state });
    dispatch(clearTransactionForm());

    // Closing the page during the delay signs out as well.
    const endWithPage = () => {
      endServerSession(token);
      auth.logout();
      // The page closes before the store's usual delay is over.
      services.persistor.save();
    };
    const timer = setTimeout(async () => {
      if ((await logOut()) || network.isOnline()) return;
      // The token isn't stored anywhere else, so these attempts end with the page.
      const unsubscribe = network.subscribe(async () => {
        if (!network.isOnline()) return;
        // Some servers issue the same token for the next session.
        if (auth.getToken() === token || (await endServerSession(token))) unsubscribe();
      });
    }, LOGOUT_DELAY_MS);
    // A sign-in during the delay ends this session first, so the timer would end the new one.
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
