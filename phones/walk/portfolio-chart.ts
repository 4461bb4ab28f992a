import type { Step } from './step.ts';

export const portfolioChart: Step = {
  title: 'a touch on the chart shows the time of a point',
  async run(phone) {
    // Not the chart of the day, which has no points early in the morning.
    await phone.pressText('1W');
    await phone.pause(300);
    const finger = await phone.touch('PORTFOLIO_SCREEN_PERFORMANCE', 100);
    finger.moveTo(140);
    await phone.read(/^\d+:\d\d, /);
    finger.lift();
    await phone.pause();
  },
};
