/*
 * Chooses the button's text: the step's own one unless it is empty, else a translated default that
 * differs for the last step.
 */
import type { Translate } from '@korvane/translations';
import type { FeatureOnboardingStep } from './feature-onboarding-step';

type Options = {
  step: Pick<FeatureOnboardingStep, 'buttonText'>;
  isLast: boolean;
  t: Translate;
};

export const getButtonText = ({ step, isLast, t }: Options): string =>
  step.buttonText || t(isLast ? 'feature_onboarding:lets_go' : 'feature_onboarding:next');
