export const PortfolioOnboardingStep = {
  START: 'START',
  AGGREGATE: 'AGGREGATE',
  ASSET: 'ASSET',
  INSIGHTS: 'INSIGHTS',
  TRANSACTIONS: 'TRANSACTIONS',
} as const;
export type PortfolioOnboardingStep =
  (typeof PortfolioOnboardingStep)[keyof typeof PortfolioOnboardingStep];

type Step = {
  id: PortfolioOnboardingStep;
  /** These are keys of translations. */
  title: string;
  description: string;
  buttonText?: string;
  /** False: shown without a number, and not counted. */
  withPagination?: boolean;
};

/** A tour of the portfolio, one step after another. */
export const BASE_PORTFOLIO_ONBOARDING_STEPS: Step[] = Object.values(PortfolioOnboardingStep).map(
  (id, index) => ({
    id,
    title: `feature_onboarding:portfolio_title_${index}`,
    description: `feature_onboarding:portfolio_description_${index}`,
    ...(id === PortfolioOnboardingStep.START && {
      buttonText: 'feature_onboarding:start',
      withPagination: false,
    }),
  }),
);
