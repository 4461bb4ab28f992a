import type { Step } from './step.ts';

export const portfolioChart: Step = {
  title: 'a finger on the chart shows the time of a point',
  async walk(phone) {
    // A day has only just begun at times.
    await phone.pressText('1W');
    await phone.rest(300);
    const finger = await phone.touch('PORTFOLIO_SCREEN_PERFORMANCE', 100);
    finger.moveTo(140);
    await phone.read(/^\d+:\d\d, /);
    finger.lift();
    await phone.rest();
  },
};
