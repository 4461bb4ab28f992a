import { Logger } from '@korvane/utils';
import { ROUTE } from './route';
import { reset } from './service';

const { stack, INTERESTS, PROFILE_CREATION, PORTFOLIO_CONNECTION } = ROUTE.ONBOARDING;

/** The steps as the server keeps them: the last one that somebody has finished. */
export const OnboardingStatus = {
  PICK_INTERESTS: 'PICK_INTERESTS',
  CREATE_PROFILE: 'CREATE_PROFILE',
  PORTFOLIO_CONNECT: 'PORTFOLIO_CONNECT',
  COMPLETE: 'COMPLETED',
} as const;
export type OnboardingStatus = (typeof OnboardingStatus)[keyof typeof OnboardingStatus];

/** Where each step is taken, in their order. */
const STEPS_TO_SCREENS: [status: string, screen: string][] = [
  [OnboardingStatus.PICK_INTERESTS, INTERESTS],
  [OnboardingStatus.CREATE_PROFILE, PROFILE_CREATION],
  [OnboardingStatus.PORTFOLIO_CONNECT, PORTFOLIO_CONNECTION],
  [OnboardingStatus.COMPLETE, PORTFOLIO_CONNECTION],
];

type Onboarding = { status?: string | null } | null | undefined;

/** Whoever the server keeps no record of was here before there were such steps. */
export const isOnboardingFinished = (onboarding: Onboarding) =>
  !onboarding || onboarding.status === OnboardingStatus.COMPLETE;

/** Sends whoever hasn't finished getting to know the application to the next step; true if it did. */
export const redirectToOnboarding = (onboarding: Onboarding): boolean => {
  if (isOnboardingFinished(onboarding)) return false;
  const last = STEPS_TO_SCREENS.findIndex(([status]) => status === onboarding?.status);
  const [key, name] = STEPS_TO_SCREENS[Math.min(last + 1, STEPS_TO_SCREENS.length - 1)] ?? [];
  try {
    reset({
      index: 0,
      routes: [{ name: stack, state: { routes: [{ key, name: name ?? INTERESTS }] } }],
    });
    return true;
  } catch (error) {
    // A sign-in must not fail because of it.
    Logger.error(error);
    return false;
  }
};
