import { graphql } from '../generated';

export const BASE_PROFILE_WITHOUT_RELATIONS = graphql(`
  fragment BaseProfileWithoutRelations on Profile {
    id
    username
    first_name
    last_name
    verified
    is_moderator
    is_public
    description
    ...BaseProfileThumbnails
  }
`);

export const FOLLOWING = graphql(`
  fragment Following on ProfileFollowing {
    status
    send_notification
    subscription_id
  }
`);

/** The relations between the signed-in member and a profile. */
export const PROFILE_RELATIONS = graphql(`
  fragment ProfileRelations on Profile {
    following {
      ...Following
    }
    blocked {
      id
      created
      is_hard
    }
    subscribing {
      id
      status
    }
    reported
  }
`);

/** The fields that posts, comments, notifications and lists show. */
export const BASE_PROFILE = graphql(`
  fragment BaseProfile on Profile {
    ...BaseProfileWithoutRelations
    ...ProfileRelations
  }
`);

export const SAMPLE_PROFILE_WITH_RELATIONS = graphql(`
  fragment SimpleProfileWithRelations on Profile {
    id
    username
    ...ProfileRelations
  }
`);

export const FULL_PROFILE = graphql(`
  fragment FullProfile on Profile {
    ...BaseProfile
    followees_count
    followers_count
    description
    country {
      code
      name
    }
    linkedin
    twitter
    instagram
    website
    is_public
    user_id
  }
`);
