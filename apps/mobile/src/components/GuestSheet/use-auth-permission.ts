import { useBaseAuthPermission } from '@korvane/auth';
import { useRoute } from '../../navigation/use-navigation';
import { type Redirect, saveRedirect } from '../../store/helpers-slice';
import { services } from '../../store/services';
import { useAuthBottomContext } from './auth-bottom-sheet';
import { getWayToRoute } from './way-to-route';

/**
 * The action for whoever is signed in. A guest is invited to sign in first, and comes back to the
 * route, or else to the screen they are on.
 */
export const useAuthPermission = <Arguments extends unknown[]>(
  action: (...args: Arguments) => unknown,
  route?: Redirect,
) => {
  const [, openSheet] = useAuthBottomContext();
  const currentRoute = useRoute();

  return useBaseAuthPermission(action, () => {
    openSheet();
    services.store.dispatch(saveRedirect(route ?? getWayToRoute(currentRoute)));
  });
};
