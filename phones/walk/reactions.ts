import type { Step } from './step.ts';

export const reactions: Step = {
  title: 'a finger rests on a button, slides to a reaction and lets go',
  async walk(phone) {
    await phone.press('FEED');
    const finger = await phone.touch('POST_REACTION_CTA', 50);
    await phone.see('reactionsPortal');
    // The finger has rested too long for a tap.
    await phone.rest(600);
    finger.moveTo(95);
    await phone.rest(100);
    finger.lift();
    await phone.read('Gorilla');
    await phone.press('PORTFOLIO');
  },
};
