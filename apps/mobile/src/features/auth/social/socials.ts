import { IS_IOS, IS_MAC } from '@korvane/platform';
import type { TextKey } from '@korvane/translations';
import { ROUTE } from '../../../navigation/route';
import { TEST_IDS } from '../../../test-ids';

/** The ways in beside e-mail and password; "email" leads to the registration. */
export const Socials = {
  facebook: 'facebook',
  google: 'google',
  apple: 'apple',
  email: 'email',
} as const;
export type Socials = (typeof Socials)[keyof typeof Socials];

interface SocialButtonDescription {
  /** Gets the provider's name as `type`. */
  text: TextKey;
  testID: string;
  /** Opened in place of a provider's page. */
  screen?: typeof ROUTE.AUTH.REGISTRATION;
}

const { COMMON_BUTTONS } = TEST_IDS;

export const SOCIAL_BUTTONS: Record<Socials, SocialButtonDescription> = {
  facebook: { text: 'auth:continue_with', testID: COMMON_BUTTONS.CONTINUE_WITH_FACEBOOK },
  google: { text: 'auth:continue_with', testID: COMMON_BUTTONS.CONTINUE_WITH_GOOGLE },
  apple: { text: 'auth:continue_with', testID: COMMON_BUTTONS.CONTINUE_WITH_APPLE },
  email: {
    text: 'auth:continue_with_email',
    // Scripts that steer the application know it under this name.
    testID: COMMON_BUTTONS.CONTINUE_WITH_APPLE,
    screen: ROUTE.AUTH.REGISTRATION,
  },
};

interface SocialOrder {
  mainButton: Socials;
  buttonList: Socials[];
}

/** Apple's own devices lead with Apple, which the others don't offer. */
export const SOCIAL_ORDER: SocialOrder =
  IS_IOS || IS_MAC
    ? { mainButton: 'apple', buttonList: ['google', 'facebook', 'email'] }
    : { mainButton: 'google', buttonList: ['facebook', 'email', 'apple'] };
