import type { Step } from './step.ts';

export const performance: Step = {
  title: 'shows the returns of all years',
  async run(phone) {
    await phone.press('PORTFOLIO_SCREEN_REALIZED_RETURNS_BUTTON');
    await phone.see('PERFORMANCE_TABVIEW');
    await phone.see('PORTFOLIO_PERFORMANCE_SCREEN_TTWROR');
    await phone.press('PERFORMANCE_PERFORMANCE_SCREEN_VIEW_SELECT');
    await phone.press('PERFORMANCE_PERFORMANCE_SCREEN_HEATMAP_CHART_VIEW_OPTION');
    await phone.read('Q1');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
  },
};
