import { createLookup } from '@korvane/gql/src/lookup';
import GET_USER_LANGUAGE from './documents/GET_USER_LANGUAGE';
import GET_PROFILE_VISIBILITY from './documents/GET_PROFILE_VISIBILITY';
import UPDATE_PROFILE_VISIBILITY from './documents/UPDATE_PROFILE_VISIBILITY';
import GET_USER_CURRENCY from './documents/GET_USER_CURRENCY';
import GET_USER_SETTINGS from './documents/GET_USER_SETTINGS';

export const graphql = createLookup({
  "\n  query {\n    me {\n      language\n    }\n  }\n": GET_USER_LANGUAGE,
  "\n  query {\n    getMyProfile {\n      id\n      is_public\n    }\n  }\n": GET_PROFILE_VISIBILITY,
  "\n  mutation ($username: String!, $payload: ProfileUpdateInput!) {\n    profile: updateProfile(username: $username, payload: $payload) {\n      id\n      is_public\n    }\n  }\n": UPDATE_PROFILE_VISIBILITY,
  "\n  query {\n    location: getLocale {\n      currency\n    }\n    me {\n      currency\n    }\n  }\n": GET_USER_CURRENCY,
  "\n  query {\n    me {\n      settings\n    }\n  }\n": GET_USER_SETTINGS,
});
