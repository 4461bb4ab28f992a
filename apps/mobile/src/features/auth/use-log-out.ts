import { useAuth, useLogOut as useBaseLogOut } from '@korvane/auth';
import { IS_WEB } from '@korvane/platform';
import { FLUSH } from 'redux-persist';
import { ROUTE } from '../../navigation/route';
import { reset } from '../../navigation/service';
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

  return () => {
    reset({ ...LOGIN_SCREEN, ...state });
    const token = auth.getToken();
    // By then a link may have signed somebody else in.
    const isStillHere = () => token && auth.getToken() === token;

    const endWithPage = () => {
      if (!isStillHere()) return;
      auth.logout();
      // The store would write it down a moment later.
      services.store.dispatch({ type: FLUSH, result() {} });
    };
    // Whoever closes the page before has signed out all the same.
    if (IS_WEB) addEventListener('pagehide', endWithPage);

    setTimeout(async () => {
      if (isStillHere()) await logOut();
      // The next session may get the same token again.
      if (IS_WEB) removeEventListener('pagehide', endWithPage);
    }, DELAY_MS);
  };
};
