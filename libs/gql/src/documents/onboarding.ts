/*
 * Asks the API for the onboarding status, without any variables.
 */
import { graphql } from '../generated';

export const GET_ONBOARDING = graphql(`
  query getOnboarding {
    onboarding: getOnboarding {
      status
    }
  }
`);
