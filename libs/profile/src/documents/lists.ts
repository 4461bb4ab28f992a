import { graphql } from '../generated';

export const GET_PROFILES = graphql(`
  query getProfiles(
    $limit: Int
    $offset: Int
    $followed_by: Int
    $follows: Int
    $isin: String
    $username: String
    $search: String
    $username__iexact: String
    $verified: Boolean
    $is_public: Boolean
    $languages: [String]
  ) {
    profiles: getProfiles(
      limit: $limit
      offset: $offset
      followed_by: $followed_by
      follows: $follows
      isin: $isin
      username: $username
      search: $search
      username__iexact: $username__iexact
      verified: $verified
      is_public: $is_public
      languages: $languages
    ) {
      count
      results {
        ...BaseProfile
      }
    }
  }
`);

/** The followers that the profile and the signed-in member have in common. */
export const GET_MUTUAL_PROFILES = graphql(`
  query getMutualProfiles($username: String!, $search: String, $limit: Int, $offset: Int) {
    profiles: mutualProfiles(
      username: $username
      search: $search
      limit: $limit
      offset: $offset
    ) {
      count
      results {
        ...BaseProfile
      }
    }
  }
`);

export const GET_FOLLOW_SUGGESTION = graphql(`
  query getFollowSuggestions($limit: Int, $offset: Int) {
    suggestions: getFollowSuggestions(limit: $limit, offset: $offset) {
      count
      results {
        ...BaseProfile
        description
      }
    }
  }
`);

export const GET_BLOCKED_USERS = graphql(`
  query getBlockedProfiles($limit: Int, $search: String!, $offset: Int) {
    response: getBlockedProfiles(limit: $limit, search: $search, offset: $offset) {
      count
      results {
        profile {
          username
          first_name
          last_name
          id
          blocked {
            ...BaseBlockedProfileNested
          }
          is_public
          ...BaseProfileAvatarThumbnails
        }
      }
    }
  }
`);

export const GET_BLOCKED_PROFILES = graphql(`
  query getBlockedProfiles($limit: Int, $search: String!, $offset: Int) {
    profiles: getBlockedProfiles(limit: $limit, search: $search, offset: $offset) {
      count
      results {
        profile {
          username
          first_name
          last_name
          id
          blocked {
            ...BaseBlockedProfileNested
          }
          is_public
          ...BaseProfileAvatarThumbnails
        }
      }
    }
  }
`);

export const GET_BLOCKED_USERS_NUMBER = graphql(`
  query getBlockedProfiles {
    response: getBlockedProfiles {
      count
    }
  }
`);
