import type { Step } from './step.ts';

export const instrument: Step = {
  title: 'an instrument tells what it pays, and is compared with others',
  async walk(phone) {
    await phone.press('SEARCH');
    await phone.type('SEARCH_MAIN_INPUT', 'apple');
    // Popular ones stand there before, and what was searched for last.
    await phone.read('Securities');
    await phone.read('AAPL');
    await phone.press('SEARCH_SUGGESTED_INSTRUMENTS');
    await phone.press('SECURITY_DIVIDENDSTAB_SWITCHER');
    await phone.read('Growth (CAGR)');
    await phone.press('BENCHMARKING_COMPARE_BUTTON');
    await phone.press('BENCHMARKING_TAB_INDICES');
    await phone.read('FTSE 100');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('PORTFOLIO');
  },
};
