import { ROUTE } from './route';
import { resetTo } from './service';

/** The steps as the server keeps them: the last one that somebody has finished. */
export const OnboardingStatus = {
  PICK_INTERESTS: 'PICK_INTERESTS',
  CREATE_PROFILE: 'CREATE_PROFILE',
  PORTFOLIO_CONNECT: 'PORTFOLIO_CONNECT',
  COMPLETE: 'COMPLETED',
} as const;

/** Where its steps lead. */
const { CAMERA_ROLL, PORTFOLIO_IMPORT, TRANSACTION_CREATION } = ROUTE;
const STEPS = [CAMERA_ROLL.stack, PORTFOLIO_IMPORT.stack, TRANSACTION_CREATION.stack];

type Onboarding = { status?: string | null } | null | undefined;

/** Whoever the server keeps no record of was here before there were such steps. */
export const isOnboardingFinished = (onboarding: Onboarding) =>
  !onboarding || onboarding.status === OnboardingStatus.COMPLETE;

/** Sends a person who hasn't finished getting to know the application back there; true if it did. */
export const redirectToOnboarding = (onboarding: Onboarding): boolean => {
  if (isOnboardingFinished(onboarding)) return false;
  resetTo(ROUTE.ONBOARDING.stack, STEPS);
  return true;
};
