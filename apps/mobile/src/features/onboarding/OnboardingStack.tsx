import { GetOnboardingDocument } from '@korvane/gql';
import { useCacheSelector } from '@korvane/query';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { getUserLandingRoute } from '../../navigation/landing-route';
import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { finishOnboarding } from '../../navigation/open-portfolio-tab';
import { isOnboardingFinished } from '../../navigation/redirect-to-onboarding';
import { ROUTE } from '../../navigation/route';
import { NATIVE_SCREEN_OPTIONS } from '../../navigation/screen-options';
import { replaceToMountedStack } from '../../navigation/service';
import { useUserLanding } from '../../store/selectors/user';
import { InterestsScreen } from './interests/InterestsScreen';
import { getNextScreen } from './next-screen';
import { PortfolioConnectionScreen } from './PortfolioConnectionScreen';
import { ProfileCreationScreen } from './ProfileCreationScreen';

const { INTERESTS, PROFILE_CREATION, PORTFOLIO_CONNECTION } = ROUTE.ONBOARDING;

const SCREENS = [
  { name: INTERESTS, component: InterestsScreen },
  { name: PROFILE_CREATION, component: ProfileCreationScreen },
  { name: PORTFOLIO_CONNECTION, component: PortfolioConnectionScreen },
];

/** No back button, because each step replaces the previous one. */
const OPTIONS = { ...NATIVE_SCREEN_OPTIONS, headerLeft: () => null };

/** The steps that a new member completes first. */
export const OnboardingStack = makeStack(function Onboarding() {
  const answer = useCacheSelector(GetOnboardingDocument);
  const isFinished = answer ? isOnboardingFinished(answer.onboarding) : false;
  useLeaveWhen(isFinished);
  if (isFinished) return null;
  const next = getNextScreen(answer?.onboarding?.status);
  return <NativeStack initialRouteName={next} options={OPTIONS} screens={SCREENS} />;
});

/** Leaves the onboarding once it is finished, as soon as no other screen is open above it. */
const useLeaveWhen = (isFinished: boolean) => {
  const isFocused = useIsFocused();
  const landing = useUserLanding();
  /** True if a link has opened the onboarding of a member who had finished it. */
  const [wasFinished] = useState(isFinished);
  const leave = useEffectEvent(() =>
    wasFinished ? replaceToMountedStack(...getUserLandingRoute(landing)) : finishOnboarding(),
  );
  useEffect(() => {
    if (isFinished && isFocused) leave();
  }, [isFinished, isFocused]);
};
