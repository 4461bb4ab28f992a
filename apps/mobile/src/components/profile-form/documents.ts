import { graphql } from './generated';

/** Both or nothing: the name of somebody whose profile was refused stays as it was. */
export const CREATE_PROFILE_FLOW = graphql(`
  mutation ($profile: ProfileCreateInput!, $user: UserUpdateInput!) {
    profile: createProfile(payload: $profile) {
      ...BaseProfileWithoutRelations
    }
    user: updateUser(payload: $user) {
      first_name
      last_name
    }
  }
`);
