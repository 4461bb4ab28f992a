import type { ImageSourcePropType } from 'react-native';

/** One step of a tour, in the user's language. */
export interface FeatureOnboardingStep {
  /** The name under which the server records that the step was seen. */
  id: string;
  title: string;
  description: string;
  image: ImageSourcePropType;
  /** Replaces the button's default text. */
  buttonText?: string;
  /** Whether the row of dots includes this step. */
  withPagination?: boolean;
  /** Called when the user presses the button of this step. */
  onPress?: () => void;
}

/**
 * The index of the step among those with a dot, and their number; null for a step without a dot.
 */
export const getPagination = (
  steps: readonly FeatureOnboardingStep[],
  activeStep: FeatureOnboardingStep,
) => {
  if (activeStep.withPagination === false) return null;
  const counted = steps.filter(({ withPagination = true }) => withPagination);
  return { index: counted.findIndex(({ id }) => id === activeStep.id), total: counted.length };
};

export type PaginationValue = ReturnType<typeof getPagination>;
