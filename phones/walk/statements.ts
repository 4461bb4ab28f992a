import type { Step } from './step.ts';

export const statements: Step = {
  title: 'chooses a statement',
  async run(phone) {
    await phone.press('PORTFOLIO_SCREEN_ADD_NEW_PORTFOLIO_CTA');
    await phone.press('PORTFOLIO_IMPORT_MANUAL_IMPORT_CTA');
    await phone.press('IMPORT_TYPE_CSV');
    await phone.read('Bulk import');
    await phone.press('PORTFOLIO_IMPORT_FILE_UPLOAD');
    await phone.read('statement.csv');
    for (let screens = 0; screens < 3; screens += 1) {
      await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    }
  },
};
