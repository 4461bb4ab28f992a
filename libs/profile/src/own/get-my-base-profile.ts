import { graphql } from '../generated';

export const GET_MY_BASE_PROFILE = graphql(`
  query getMyProfile {
    profile: getMyProfile {
      ...BaseProfileWithoutRelations
    }
  }
`);
