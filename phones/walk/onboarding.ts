import { choosePhoto } from './choose-photo.ts';
import { signInAs, signOut } from './sign-in.ts';
import type { Step } from './step.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

export const onboarding: Step = {
  title: 'a new member chooses a user name, adds a first position, and cancels a profile picture',
  async run(phone) {
    await signOut(phone);
    await phone.press('LOGIN_SCREEN_FORGOT_PASSWORD_LINK');
    await phone.type('COMMON_INPUTS_EMAIL', 'fresh@example.com');
    await phone.press('FORGOT_PASSWORD_SCREEN_RESET_PASSWORD_BUTTON');
    await phone.press('VERIFICATION_OPEN_MAIL_BUTTON');
    await phone.press(BACK);
    await phone.press(BACK);
    await signInAs(phone, 'fresh@example.com');

    await phone.type('PROFILE_CREATION_SCREEN_USERNAME_INPUT', 'mira.novak');
    await phone.press('AVATAR_SCREEN_ADD_IMAGE_BUTTON');
    await choosePhoto(phone);
    await phone.press('IMAGE_CROPPER_CANCEL_BUTTON');
    await phone.press(BACK);
    await phone.pause();
    await phone.press('COMMON_BUTTONS_NEXT');

    await phone.press('PORTFOLIO_IMPORT_MANUAL_IMPORT_CTA');
    await phone.press('IMPORT_TYPE_MANUAL');
    await phone.press('TRANSACTIONS_FORM_SECURITY_SELECTOR_FIELD');
    await phone.type('FORM_INSTRUMENT_SEARCH_INPUT', 'Apple');
    await phone.press('SEARCH_SUGGESTED_INSTRUMENTS');
    await phone.type('TRANSACTIONS_FORM_UNITS_FIELD', '10');
    await phone.type('TRANSACTIONS_FORM_PURCHASE_PRICE_FIELD', '150');
    await phone.pressWhileTyping('TRANSACTIONS_FORM_SAVE');
    await phone.read('x10');
  },
};
