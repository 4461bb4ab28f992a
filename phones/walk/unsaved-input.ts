import assert from 'node:assert/strict';
import type { Phone } from '../phone/index.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

/** Where something is typed: its field, and how to open it from the portfolio. */
const FORMS = [
  { field: 'TRANSACTIONS_FORM_UNITS_FIELD', way: ['PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA'] },
  { field: 'BIO_INPUT', way: ['PROFILE', 'PROFILE_SCREEN_EDIT_PROFILE_BUTTON'] },
];

/**
 * Types something, and leaves the application, which the system then ends. What was typed must be
 * there after the next start, until it is discarded.
 */
export const checkUnsavedInput = async (start: () => Promise<Phone>) => {
  for (const { field, way } of FORMS) {
    let phone = await start();
    const open = async () => {
      for (const button of way) await phone.press(button);
      await phone.pause();
      return (await phone.see(field)).props.text;
    };
    const before = await open();
    await phone.type(field, '3.25');
    phone.leave();
    phone = await start();
    assert.equal(await open(), '3.25');
    await phone.press(BACK);
    await phone.pressText('Discard input');
    phone = await start();
    assert.equal(await open(), before);
  }
};
