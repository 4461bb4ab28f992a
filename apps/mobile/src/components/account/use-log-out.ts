import { useAuth, useLogOut as useBaseLogOut, useEndServerSession } from '@korvane/auth';
import { IS_WEB, network } from '@korvane/platform';
import { FLUSH } from 'redux-persist';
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

  return () => {
    reset({ ...LOGIN_SCREEN, ...state });
    services.store.dispatch(clearTransactionForm());
    const token = auth.getToken();
    if (!token) return;
    // By then a link may have signed somebody else in.
    const isStillHere = () => auth.getToken() === token;

    const endWithPage = () => {
      if (!isStillHere()) return;
      endServerSession(token);
      auth.logout();
      // The store would write it down a moment later.
      services.store.dispatch({ type: FLUSH, result() {} });
    };
    // Whoever closes the page before has signed out all the same.
    if (IS_WEB) addEventListener('pagehide', endWithPage);

    setTimeout(async () => {
      const isTold = !isStillHere() || (await logOut());
      // The next session may get the same token again.
      if (IS_WEB) removeEventListener('pagehide', endWithPage);
      if (isTold || network.isOnline()) return;
      // The token is kept nowhere else, so this lasts no longer than the page.
      const unsubscribe = network.subscribe(async () => {
        if (!network.isOnline()) return;
        // With somebody new here, the request would carry their token.
        if (auth.isLoggedIn() || (await endServerSession(token))) unsubscribe();
      });
    }, DELAY_MS);
  };
};
