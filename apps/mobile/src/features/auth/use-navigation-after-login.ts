import type { FetchedUser } from '@korvane/auth';
import { CommonActions } from '@react-navigation/native';
import { getUserLandingRoute } from '../../navigation/landing-route';
import { redirectToOnboarding } from '../../navigation/redirect-to-onboarding';
import { navigationRef, replaceToMountedStack, reset } from '../../navigation/service';
import { clearInterruption } from '../../store/helpers-slice';
import { useRedirectHelper } from '../../store/selectors/helpers';
import { services } from '../../store/services';
import { withoutWayIn } from './way-in';

type Destination = Pick<FetchedUser, 'onboarding'> & Pick<FetchedUser['me'], 'id' | 'landing'>;

/** Takes a new member to the onboarding, others to where they want to be, were or like to begin. */
export const useNavigationAfterLogin = () => {
  // As it was when the sign-in began: by its end, the way back may have been taken already.
  const redirect = useRedirectHelper();

  return ({ id, landing, onboarding }: Destination) => {
    const place = takeInterruptedPlace(id);
    if (redirectToOnboarding(onboarding)) return;
    if (!redirect && place) return reset(place);
    if (!redirect) replaceToMountedStack(...getUserLandingRoute(landing));
    forgetWayIn();
  };
};

const takeInterruptedPlace = (accountId: number) => {
  const { dispatch, getState } = services.store;
  const { interruption } = getState().helpers;
  dispatch(clearInterruption());
  return interruption?.accountId === accountId ? interruption.place : undefined;
};

/** Going back must not show members the slides, or the form that they have filled in. */
const forgetWayIn = () => {
  const container = navigationRef.current;
  const state = container?.getRootState();
  const rest = state && withoutWayIn(state);
  if (!rest || rest.routes.length === state.routes.length) return;
  container?.dispatch(CommonActions.reset({ ...state, ...rest }));
};
