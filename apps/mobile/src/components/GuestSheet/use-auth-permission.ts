import { useBaseAuthPermission } from '@korvane/auth';
import { useRoute } from '../../navigation/use-navigation';
import { type Redirect, saveRedirect } from '../../store/helpers-slice';
import { services } from '../../store/services';
import { useAuthBottomContext } from './auth-bottom-sheet';
import { getWayToRoute } from './way-to-route';

/**
 * Returns the action for signed-in members. Guests are invited to sign in first. Afterwards they
 * return to the current screen, or get to `route` in the same stack.
 */
export const useAuthPermission = <Arguments extends unknown[]>(
  action: (...args: Arguments) => unknown,
  route?: Redirect,
) => {
  const [, openSheet] = useAuthBottomContext();
  const currentRoute = useRoute();

  return useBaseAuthPermission(action, () => {
    openSheet();
    services.store.dispatch(saveRedirect(getWayToRoute(currentRoute, route)));
  });
};
