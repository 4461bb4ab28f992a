import { graphql } from '../generated';

export const GET_MY_PROFILE = graphql(`
  query getMyProfile {
    profile: getMyProfile {
      ...FullProfile
    }
  }
`);

export const GET_MY_USERNAME = graphql(`
  query getMyProfile {
    profile: getMyProfile {
      username
    }
  }
`);

export const GET_PROFILE_DETAILS = graphql(`
  query getProfileDetails($username: String!) {
    profile: getProfile(username: $username) {
      ...BaseProfile
      twitter
      website
      linkedin
      instagram
      description
      followees_count
      followers_count
      country {
        code
        name
      }
      user_id
    }
  }
`);

/** Tells whether the profile has posts, a portfolio and a watchlist, without loading them. */
export const GET_PROFILE_DETAILS_ADDITIONAL_METRICS = graphql(`
  query getProfileDetailsAdditionalMetrics($username: String!) {
    profile: getProfile(username: $username) {
      watchlist {
        isin
        is_default
      }
      aggregatedDashboard {
        is_sample
        positions {
          isin
          units
        }
      }
    }
    activities: getActivities(profile: $username, limit: 0, offset: 0) {
      count
    }
  }
`);

export const GET_ABONNEMENT = graphql(`
  query getAbonnement($username: String!) {
    profile: getProfile(username: $username) {
      followees_count
      followers_count
    }
  }
`);

export const GET_PROFILE_AVATAR = graphql(`
  query getProfileAvatar($username: String!) {
    profile: getProfile(username: $username) {
      id
      ...BaseProfileAvatarThumbnails
    }
  }
`);

export const GET_PROFILE_BACKGROUND = graphql(`
  query getProfileBackground($username: String!) {
    profile: getProfile(username: $username) {
      id
      ...BaseProfileBackgroundThumbnails
    }
  }
`);

export const GET_PROFILE_AVATAR_PREVIEW = graphql(`
  query getProfileAvatar($username: String!, $configs: [ResizeConfigInput]) {
    profile: getProfile(username: $username) {
      avatarThumbnails(configs: $configs) {
        url
      }
    }
  }
`);

export const CHECK_USERNAME = graphql(`
  query checkUsername($username: String!) {
    checkUsername(username: $username) {
      exists
      valid
      same @client
    }
  }
`);
