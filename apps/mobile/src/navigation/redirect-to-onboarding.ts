import { ROUTE } from './route';
import { resetTo } from './service';

/** The last step that the user has finished, as the server stores it. */
export const OnboardingStatus = {
  PICK_INTERESTS: 'PICK_INTERESTS',
  CREATE_PROFILE: 'CREATE_PROFILE',
  PORTFOLIO_CONNECT: 'PORTFOLIO_CONNECT',
  COMPLETE: 'COMPLETED',
} as const;

/** Stacks that the steps of the onboarding open. */
const { CAMERA_ROLL, PORTFOLIO_IMPORT, TRANSACTION_CREATION } = ROUTE;
const STEPS = [CAMERA_ROLL.stack, PORTFOLIO_IMPORT.stack, TRANSACTION_CREATION.stack];

type Onboarding = { status?: string | null } | null | undefined;

/** Accounts without a record are older than the onboarding, and count as finished. */
export const isOnboardingFinished = (onboarding: Onboarding) =>
  !onboarding || onboarding.status === OnboardingStatus.COMPLETE;

/** Opens the onboarding if the user hasn't finished it. True if it does. */
export const redirectToOnboarding = (onboarding: Onboarding): boolean => {
  if (isOnboardingFinished(onboarding)) return false;
  resetTo(ROUTE.ONBOARDING.stack, STEPS);
  return true;
};
