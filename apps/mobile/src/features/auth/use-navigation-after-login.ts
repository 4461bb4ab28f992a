import type { FetchedUser } from '@korvane/auth';
import { getUserLandingRoute } from '../../navigation/landing-route';
import { replaceToMountedStack } from '../../navigation/service';
import { redirectToOnboarding } from '../../pending/onboarding';
import { useRedirectHelper } from '../../start/store/selectors/helpers';

type Destination = Pick<FetchedUser, 'onboarding'> & Pick<FetchedUser['me'], 'landing'>;

export const useNavigationAfterLogin = () => {
  // As it was when the sign-in began: by its end, the way back may have been taken already.
  const redirect = useRedirectHelper();

  return ({ landing, onboarding }: Destination) => {
    if (redirectToOnboarding(onboarding) || redirect) return;
    replaceToMountedStack(...getUserLandingRoute(landing));
  };
};
