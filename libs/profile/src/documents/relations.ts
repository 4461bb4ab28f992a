import { graphql } from '@korvane/gql';

export const BASE_BLOCKED_PROFILE_NESTED = graphql(`
  fragment BaseBlockedProfileNested on BlockedProfileNested {
    id
    created
    is_hard
  }
`);

export const BLOCKED_PROFILE = graphql(`
  fragment BlockedProfile on BlockedProfile {
    id
    created
    is_hard
  }
`);

export const FOLLOWER = graphql(`
  fragment Follower on Follower {
    id
    followee
    send_notification
    status
  }
`);

export const FOLLOW = graphql(`
  
  mutation createdFollower($payload: FollowerCreateInput!) {
    result: createdFollower(payload: $payload) {
      ...Follower
    }
  }
`);

export const UPDATE_FOLLOW = graphql(`
  
  mutation updateFollower($id: Int!, $payload: FollowerUpdateInput!) {
    result: updateFollower(id: $id, payload: $payload) {
      ...Follower
    }
  }
`);

export const UNFOLLOW = graphql(`
  mutation deleteFollower($id: Int!) {
    result: deleteFollower(id: $id)
  }
`);

export const REMOVE_SUBSCRIBER = graphql(`
  mutation deleteSubscriber($id: Int!) {
    result: deleteSubscriber(id: $id)
  }
`);

export const BULK_CREATE_FOLLOWER = graphql(`
  mutation bulkCreateFollower($payload: FollowerBulkCreateInput) {
    followers: bulkCreateFollower(payload: $payload) {
      id
      followee
      send_notification
      status
    }
  }
`);

export const BLOCK_PROFILE = graphql(`
  
  mutation createBlockedProfile($payload: BlockedProfileCreateInput!) {
    blocked: createBlockedProfile(payload: $payload) {
      ...BlockedProfile
    }
  }
`);

export const UPDATE_BLOCKED_PROFILE = graphql(`
  
  mutation updateBlockedProfile($id: Int!, $payload: BlockedProfileUpdateInput!) {
    blocked: updateBlockedProfile(id: $id, payload: $payload) {
      ...BlockedProfile
    }
  }
`);

export const UNBLOCK_PROFILE = graphql(`
  mutation deleteBlockedProfile($id: Int) {
    result: deleteBlockedProfile(id: $id)
  }
`);
