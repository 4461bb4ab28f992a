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
  /** `title`, `description` and `buttonText` are translation keys. */
  title: string;
  description: string;
  buttonText?: string;
  /** If false, the step has no number and isn't counted. */
  withPagination?: boolean;
};

/** The steps of the tour through the portfolio. */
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
