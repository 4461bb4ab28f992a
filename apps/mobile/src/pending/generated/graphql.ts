import { createLookup } from '@korvane/gql/src/lookup';
import UPDATE_ONBOARDING from './documents/UPDATE_ONBOARDING';
import GET_MY_USERNAME from './documents/GET_MY_USERNAME';

export const graphql = createLookup({
  "\n  mutation updateOnboarding($payload: OnboardingUpdateInput!) {\n    updateOnboarding(payload: $payload) {\n      status\n      goal\n    }\n  }\n": UPDATE_ONBOARDING,
  "\n  query getMyProfile {\n    profile: getMyProfile {\n      username\n    }\n  }\n": GET_MY_USERNAME,
});
