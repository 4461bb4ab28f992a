import { createLookup } from '@korvane/gql/src/lookup';
import UPDATE_ONBOARDING from './documents/UPDATE_ONBOARDING';

export const graphql = createLookup({
  "\n  mutation updateOnboarding($payload: OnboardingUpdateInput!) {\n    updateOnboarding(payload: $payload) {\n      status\n      goal\n    }\n  }\n": UPDATE_ONBOARDING,
});
