import { graphql } from './generated';

export const UPDATE_ONBOARDING = graphql(`
  mutation updateOnboarding($payload: OnboardingUpdateInput!) {
    updateOnboarding(payload: $payload) {
      status
      goal
    }
  }
`);
