import { createLookup } from '@korvane/gql/src/lookup';
import UPDATE_ONBOARDING from './documents/UPDATE_ONBOARDING';
import GET_MY_USERNAME from './documents/GET_MY_USERNAME';
import GET_MY_BASE_PROFILE from './documents/GET_MY_BASE_PROFILE';

export const graphql = createLookup({
  "\n  mutation updateOnboarding($payload: OnboardingUpdateInput!) {\n    updateOnboarding(payload: $payload) {\n      status\n      goal\n    }\n  }\n": UPDATE_ONBOARDING,
  "\n  query getMyProfile {\n    profile: getMyProfile {\n      username\n    }\n  }\n": GET_MY_USERNAME,
  "\n  query {\n    getMyProfile {\n      id\n      username\n      is_public\n      avatarThumbnails(configs: [{ width: 115, height: 115, mode: CROP, crop: CENTER }]) {\n        url\n        width\n        height\n      }\n    }\n  }\n": GET_MY_BASE_PROFILE,
});
