import { createLookup } from '@korvane/gql/src/lookup';
import USER_ID from './documents/USER_ID';
import BASE_USER from './documents/BASE_USER';
import GET_TOKEN from './documents/GET_TOKEN';
import GET_USER from './documents/GET_USER';

export const graphql = createLookup({
  "\n  query {\n    me {\n      id\n    }\n  }\n": USER_ID,
  "\n  query {\n    me {\n      id\n      created\n      language\n      email\n      country {\n        code\n      }\n    }\n  }\n": BASE_USER,
  "\n  query getToken($payload: TokenInput!) {\n    getToken(payload: $payload) {\n      token\n    }\n  }\n": GET_TOKEN,
  "\n  query getUser($isLoggedIn: Boolean = true, $withLocation: Boolean = false) {\n    me @include(if: $isLoggedIn) {\n      country {\n        name\n        code\n      }\n      currency\n      email\n      first_name\n      id\n      tags\n      language\n      last_name\n      multi_accounts\n      name\n      settings\n      landing\n      created\n      tax_rate\n      taxes_enabled\n    }\n    feedSettings: getFeedSettings @include(if: $isLoggedIn) {\n      languages\n    }\n    profile: getMyProfile @include(if: $isLoggedIn) {\n      id\n      first_name\n      last_name\n      username\n      verified\n      is_public\n      is_moderator\n      description\n      ...BaseProfileThumbnails\n    }\n    onboarding: getOnboarding @include(if: $isLoggedIn) {\n      status\n    }\n    location: getLocale @include(if: $withLocation) {\n      country\n      currency\n    }\n  }\n": GET_USER,
});
