import { graphql } from '../generated';

export const UPDATE_PROFILE = graphql(`
  mutation updateProfile(
    $username: String!
    $profile: ProfileUpdateInput!
    $user: UserUpdateInput = {}
    $withUser: Boolean = false
  ) {
    user: updateUser(payload: $user) @include(if: $withUser) {
      first_name
      last_name
    }
    profile: updateProfile(username: $username, payload: $profile) {
      ...BaseProfileWithoutRelations
    }
  }
`);

export const MODERATE_PROFILE = graphql(`
  mutation moderateProfile($username: String!, $profile: ProfileUpdateInput!) {
    profile: updateProfile(username: $username, payload: $profile) {
      description
      id
    }
  }
`);

export const UPDATE_PROFILE_DESCRIPTION = graphql(`
  mutation deleteProfileDescription($username: String!, $profile: ProfileUpdateInput!) {
    profile: updateProfile(username: $username, payload: $profile) {
      id
      description
    }
  }
`);

export const UPLOAD_PROFILE_AVATAR = graphql(`
  mutation uploadProfileAvatar($username: String!, $file: UploadID!) {
    avatar: uploadProfileAvatar(username: $username, file: $file)
  }
`);

export const UPLOAD_PROFILE_BACKGROUND = graphql(`
  mutation uploadProfileBackground($username: String!, $file: UploadID!) {
    background: uploadProfileBackground(username: $username, file: $file)
  }
`);

export const DELETE_PROFILE_AVATAR = graphql(`
  mutation deleteProfileAvatar($username: String!) {
    avatar: deleteProfileAvatar(username: $username)
  }
`);

export const DELETE_PROFILE_BACKGROUND = graphql(`
  mutation deleteProfileBackground($username: String!) {
    background: deleteProfileBackground(username: $username)
  }
`);

export const SUSPEND_PROFILE = graphql(`
  mutation suspendedProfile($user_id: Int!) {
    suspendProfile(user_id: $user_id) {
      email
    }
  }
`);
