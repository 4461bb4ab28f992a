import { OnboardingStatus } from '../../navigation/redirect-to-onboarding';
import { ROUTE } from '../../navigation/route';

const { INTERESTS, PROFILE_CREATION, PORTFOLIO_CONNECTION } = ROUTE.ONBOARDING;

const NEXT_SCREENS: Record<string, string> = {
  [OnboardingStatus.PICK_INTERESTS]: PROFILE_CREATION,
  [OnboardingStatus.CREATE_PROFILE]: PORTFOLIO_CONNECTION,
  [OnboardingStatus.PORTFOLIO_CONNECT]: PORTFOLIO_CONNECTION,
};

/** The screen that follows the last finished step. */
export const getNextScreen = (status?: string | null) => NEXT_SCREENS[status ?? ''] ?? INTERESTS;
