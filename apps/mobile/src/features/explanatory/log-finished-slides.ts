import { Analytics } from '@korvane/utils';

/** Takes the slide in sight, counted from one; zero if none was turned. */
export const logFinishedSlides = (counter: number) =>
  Analytics.log(Analytics.EVENTS.ONBOARDING_STEP_FINISHED, {
    step: `opening.${counter}`,
    result: null,
  });
