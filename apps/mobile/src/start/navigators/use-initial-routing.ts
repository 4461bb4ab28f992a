import { useIsLoggedIn } from '@korvane/auth';
import { GetOnboardingDocument } from '@korvane/gql';
import { useCacheSelector } from '@korvane/query';
import { getUserLandingRoute } from '../../navigation/landing-route';
import { isOnboardingFinished } from '../../navigation/redirect-to-onboarding';
import { ROUTE } from '../../navigation/route';
import { explanatoryCompleted, useTrackingSelector } from '../../store/selectors/tracking';
import { useUserLanding } from '../../store/selectors/user';

type InitialRouting = {
  stack: string;
  /** The tab to open first. */
  screen?: string;
};

/**
 * The first screen: the slides on the first start, the sign-in for guests, the onboarding until it
 * is finished, and otherwise the tab that the user has chosen.
 */
export const useInitialRouting = (): InitialRouting => {
  const hasSeenSlides = useTrackingSelector(explanatoryCompleted);
  const isLoggedIn = useIsLoggedIn();
  const onboarding = useCacheSelector(GetOnboardingDocument)?.onboarding;
  const landing = useUserLanding();

  if (!hasSeenSlides) return { stack: ROUTE.EXPLANATORY.stack };
  if (!isLoggedIn) return { stack: ROUTE.AUTH.stack };
  if (!isOnboardingFinished(onboarding)) return { stack: ROUTE.ONBOARDING.stack };
  const [stack, { screen }] = getUserLandingRoute(landing);
  return { stack, screen };
};
