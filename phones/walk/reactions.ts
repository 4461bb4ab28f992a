import type { Step } from './step.ts';

export const reactions: Step = {
  title: 'chooses a reaction with a long press and a slide',
  async run(phone) {
    await phone.press('FEED');
    const finger = await phone.touch('POST_REACTION_CTA', 50);
    await phone.see('reactionsPortal');
    // Long enough for a long press.
    await phone.pause(600);
    finger.moveTo(95);
    await phone.pause(100);
    finger.lift();
    await phone.read('Gorilla');
    await phone.press('PORTFOLIO');
  },
};
