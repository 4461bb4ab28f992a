import { ClientAuth } from '@korvane/auth';
import { otherWindows } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import type { NavigationState, PartialState } from '@react-navigation/native';
import { ROUTE } from '../../navigation/route';
import { navigationRef, reset } from '../../navigation/service';
import { interrupt } from '../../store/helpers-slice';
import { getUserId } from '../../store/selectors/user';
import { services } from '../../store/services';
import { withoutWayIn } from './way-in';

/**
 * Ends here what the server has ended. The login says so, and leads back to where the person was;
 * whoever stands in the way in already stays there.
 */
export const endLostSession = () => {
  // Two requests may be refused at once; a guest has nothing to end.
  if (!ClientAuth.isLoggedIn()) return;
  const { dispatch, getState } = services.store;
  const accountId = getUserId(getState());
  const open = navigationRef.current?.getRootState();
  const place = open && withoutWayIn(open);

  otherWindows.tell(SUBJECT, `${ClientAuth.getToken()}`).catch(Logger.error);
  ClientAuth.logout();
  const isInWayIn = open && place?.routes.at(-1) !== open.routes[open.index];
  if (isInWayIn) return;
  // The container takes whole states inside of a partial one, too; only its types don't.
  dispatch(interrupt({ accountId, place: place as PartialState<NavigationState> }));
  if (open) reset({ index: 0, routes: [LOGIN] });
};

/** A lost session ends in every window of a browser, each with its own place and drafts. */
export const followLostSession = () =>
  otherWindows.listen(SUBJECT, (token) => {
    if (token === ClientAuth.getToken()) endLostSession();
  });

const SUBJECT = 'korvane.lost-session';
const LOGIN = { name: ROUTE.AUTH.stack, params: { screen: ROUTE.AUTH.LOGIN } };
