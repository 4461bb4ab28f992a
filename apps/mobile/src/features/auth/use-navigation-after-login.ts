import type { FetchedUser } from '@korvane/auth';
import { CommonActions } from '@react-navigation/native';
import { getUserLandingRoute } from '../../navigation/landing-route';
import { redirectToOnboarding } from '../../navigation/redirect-to-onboarding';
import { ROUTE } from '../../navigation/route';
import { navigationRef, replaceToMountedStack } from '../../navigation/service';
import { useRedirectHelper } from '../../store/selectors/helpers';

type Destination = Pick<FetchedUser, 'onboarding'> & Pick<FetchedUser['me'], 'landing'>;

export const useNavigationAfterLogin = () => {
  // As it was when the sign-in began: by its end, the way back may have been taken already.
  const redirect = useRedirectHelper();

  return ({ landing, onboarding }: Destination) => {
    if (redirectToOnboarding(onboarding)) return;
    if (!redirect) replaceToMountedStack(...getUserLandingRoute(landing));
    forgetWayIn();
  };
};

const WAY_IN: string[] = [ROUTE.EXPLANATORY.stack, ROUTE.AUTH.stack];

/** Going back must not show members the slides, or the form that they have filled in. */
const forgetWayIn = () => {
  const container = navigationRef.current;
  const state = container?.getRootState();
  const routes = state?.routes.filter(({ name }) => !WAY_IN.includes(name));
  if (!state || !routes?.length || routes.length === state.routes.length) return;
  container?.dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes }));
};
