import { graphql } from './generated';

export const GET_MY_USERNAME = graphql(`
  query getMyProfile {
    profile: getMyProfile {
      username
    }
  }
`);
