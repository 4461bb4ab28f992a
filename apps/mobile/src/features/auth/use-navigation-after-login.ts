import type { FetchedUser } from '@korvane/auth';
import { CommonActions } from '@react-navigation/native';
import { getUserLandingRoute } from '../../navigation/landing-route';
import { redirectToOnboarding } from '../../navigation/redirect-to-onboarding';
import { navigationRef, replaceToMountedStack, reset } from '../../navigation/service';
import { clearInterruption } from '../../store/helpers-slice';
import { useRedirectHelper } from '../../store/selectors/helpers';
import { services } from '../../store/services';
import { withoutSignInRoutes } from './sign-in-routes';

type Destination = Pick<FetchedUser, 'onboarding'> & Pick<FetchedUser['me'], 'id' | 'landing'>;

/**
 * Opens the screen after a sign-in: the onboarding for new members, otherwise the previous screen
 * or the preferred tab.
 */
export const useNavigationAfterLogin = () => {
  // Read before the sign-in, because `useAuthRedirect` may have cleared it by its end.
  const redirect = useRedirectHelper();

  return ({ id, landing, onboarding }: Destination) => {
    const place = takeInterruptedPlace(id);
    if (redirectToOnboarding(onboarding)) return;
    if (!redirect && place) return reset(place);
    if (!redirect) replaceToMountedStack(...getUserLandingRoute(landing));
    removeSignInRoutes();
  };
};

const takeInterruptedPlace = (accountId: number) => {
  const { dispatch, getState } = services.store;
  const { interruption } = getState().helpers;
  dispatch(clearInterruption());
  return interruption?.accountId === accountId ? interruption.place : undefined;
};

/** Removes the introduction and the sign-in screens from the history. */
const removeSignInRoutes = () => {
  const container = navigationRef.current;
  const state = container?.getRootState();
  const rest = state && withoutSignInRoutes(state);
  if (!rest || rest.routes.length === state.routes.length) return;
  container?.dispatch(CommonActions.reset({ ...state, ...rest }));
};
