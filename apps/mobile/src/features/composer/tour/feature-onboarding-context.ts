import { noop } from 'es-toolkit/function';
import { createContext, useContext } from 'react';
import type { FeatureOnboardingStep, PaginationValue } from './feature-onboarding-step';

interface FeatureTour {
  activeStep: FeatureOnboardingStep | null;
  activeIndex?: number;
  /** Index of the last step. */
  totalIndices?: number;
  isLast: boolean;
  pagination: PaginationValue;
  visible: boolean;
  start: () => void;
  end: () => void;
  /** Continues with the next step, or ends the tour after the last one. */
  completeStep: () => void;
}

export const DEFAULT_CONTEXT: FeatureTour = {
  activeStep: null,
  isLast: false,
  pagination: null,
  visible: false,
  start: noop,
  end: noop,
  completeStep: noop,
};

export const FeatureOnboardingContext = createContext(DEFAULT_CONTEXT);

/** The tour of the current screen. */
export const useFeatureOnboardingContext = () => useContext(FeatureOnboardingContext);
