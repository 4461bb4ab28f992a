import { graphql } from './generated';

/** One request for both, so that the names aren't saved if the profile is refused. */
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
