import { IS_IOS, IS_MAC } from '@korvane/platform';
import type { TextKey } from '@korvane/translations';
import { ROUTE } from '../../../navigation/route';
import { TEST_IDS } from '../../../test-ids';

/** The ways to sign in or register besides the login form. "email" opens the registration. */
export const Socials = {
  facebook: 'facebook',
  google: 'google',
  apple: 'apple',
  email: 'email',
} as const;
export type Socials = (typeof Socials)[keyof typeof Socials];

interface SocialButtonDescription {
  /** The text gets the provider's name as `type`. */
  text: TextKey;
  testID: string;
  /** Opened instead of a provider's page. */
  screen?: typeof ROUTE.AUTH.REGISTRATION;
}

const { COMMON_BUTTONS } = TEST_IDS;

export const SOCIAL_BUTTONS: Record<Socials, SocialButtonDescription> = {
  facebook: { text: 'auth:continue_with', testID: COMMON_BUTTONS.CONTINUE_WITH_FACEBOOK },
  google: { text: 'auth:continue_with', testID: COMMON_BUTTONS.CONTINUE_WITH_GOOGLE },
  apple: { text: 'auth:continue_with', testID: COMMON_BUTTONS.CONTINUE_WITH_APPLE },
  email: {
    text: 'auth:continue_with_email',
    // Existing test scripts use this ID.
    testID: COMMON_BUTTONS.CONTINUE_WITH_APPLE,
    screen: ROUTE.AUTH.REGISTRATION,
  },
};

interface SocialOrder {
  mainButton: Socials;
  buttonList: Socials[];
}

/** Apple's devices show Apple's button first; others don't show it. */
export const SOCIAL_ORDER: SocialOrder =
  IS_IOS || IS_MAC
    ? { mainButton: 'apple', buttonList: ['google', 'facebook', 'email'] }
    : { mainButton: 'google', buttonList: ['facebook', 'email', 'apple'] };
