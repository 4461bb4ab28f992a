import type { Step } from './step.ts';

export const instrument: Step = {
  title: 'shows the dividends of an instrument, and compares it with others',
  async run(phone) {
    await phone.press('SEARCH');
    await phone.type('SEARCH_MAIN_INPUT', 'apple');
    // Waits for the results, which replace popular instruments and recent searches.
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
