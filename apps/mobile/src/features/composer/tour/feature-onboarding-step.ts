import type { ImageSourcePropType } from 'react-native';

/** One card of a feature tour, its texts in the reader's language. */
export interface FeatureOnboardingStep {
  /** The server records under this name that it was seen. */
  id: string;
  title: string;
  description: string;
  image: ImageSourcePropType;
  /** In place of what the button says on such a card. */
  buttonText?: string;
  /** Whether the dots count it. */
  withPagination?: boolean;
  /** After the tour has gone on. */
  onPress?: () => void;
}

/** Which of the counted steps is shown, and how many there are; null for one that isn't counted. */
export const getPagination = (
  steps: readonly FeatureOnboardingStep[],
  activeStep: FeatureOnboardingStep,
) => {
  if (activeStep.withPagination === false) return null;
  const counted = steps.filter(({ withPagination = true }) => withPagination);
  return { index: counted.findIndex(({ id }) => id === activeStep.id), total: counted.length };
};

export type PaginationValue = ReturnType<typeof getPagination>;
