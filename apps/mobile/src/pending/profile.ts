import { graphql } from '@korvane/gql';

export const GET_MY_USERNAME = graphql(`
  query getMyProfile {
    profile: getMyProfile {
      username
    }
  }
`);
