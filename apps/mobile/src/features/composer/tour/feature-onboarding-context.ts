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
  /** Goes on to the next step; after the last one the tour is over. */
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

/** The feature tour of the screen around. */
export const useFeatureOnboardingContext = () => useContext(FeatureOnboardingContext);
