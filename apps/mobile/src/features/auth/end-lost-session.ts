import { ClientAuth } from '@korvane/auth';
import { otherWindows } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { ROUTE } from '../../navigation/route';
import { navigationRef, reset } from '../../navigation/service';
import { withoutInitialScreens } from '../../navigation/without-initial-screens';
import { interrupt } from '../../store/helpers-slice';
import { getUserId } from '../../store/selectors/user';
import { services } from '../../store/services';
import { withoutSignInRoutes } from './sign-in-routes';

/**
 * Signs out after the server has ended the session. The login screen says so, and leads back to the
 * present screen afterwards. If a sign-in screen is open already, it stays open.
 */
export const endLostSession = () => {
  // Several requests may be refused at once, and a guest has no session.
  if (!ClientAuth.isLoggedIn()) return;
  const { dispatch, getState } = services.store;
  const accountId = getUserId(getState());
  const open = navigationRef.current?.getRootState();
  const place = open && withoutSignInRoutes(open);

  otherWindows.tell(SUBJECT, `${ClientAuth.getToken()}`).catch(Logger.error);
  ClientAuth.logout();
  const isSigningIn = open && place?.routes.at(-1) !== open.routes[open.index];
  if (isSigningIn) return;
  dispatch(interrupt({ accountId, place: place && withoutInitialScreens(place) }));
  if (open) reset({ index: 0, routes: [LOGIN] });
};

/**
 * Closes a session that has ended in another window of the browser. Each window returns to its own
 * screen and drafts.
 */
export const followLostSession = () =>
  otherWindows.listen(SUBJECT, (token) => {
    if (token === ClientAuth.getToken()) endLostSession();
  });

const SUBJECT = 'korvane.lost-session';
const LOGIN = { name: ROUTE.AUTH.stack, params: { screen: ROUTE.AUTH.LOGIN } };
