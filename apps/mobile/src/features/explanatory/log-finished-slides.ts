import { Analytics } from '@korvane/utils';

/** Gets the number of the visible slide, starting with one; zero if the user hasn't swiped. */
export const logFinishedSlides = (counter: number) =>
  Analytics.log(Analytics.EVENTS.ONBOARDING_STEP_FINISHED, {
    step: `opening.${counter}`,
    result: null,
  });
