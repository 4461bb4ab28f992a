import { graphql } from '../generated';

export const GET_TOKEN = graphql(`
  query getToken($payload: TokenInput!) {
    getToken(payload: $payload) {
      token
    }
  }
`);

/** The user's data that the first screens need. */
export const GET_USER = graphql(`
  query getUser($isLoggedIn: Boolean = true, $withLocation: Boolean = false) {
    me @include(if: $isLoggedIn) {
      country {
        name
        code
      }
      currency
      email
      first_name
      id
      tags
      language
      last_name
      multi_accounts
      name
      settings
      landing
      created
      tax_rate
      taxes_enabled
    }
    feedSettings: getFeedSettings @include(if: $isLoggedIn) {
      languages
    }
    profile: getMyProfile @include(if: $isLoggedIn) {
      id
      first_name
      last_name
      username
      verified
      is_public
      is_moderator
      description
      ...BaseProfileThumbnails
    }
    onboarding: getOnboarding @include(if: $isLoggedIn) {
      status
    }
    location: getLocale @include(if: $withLocation) {
      country
      currency
    }
  }
`);
