import { graphql } from '../generated';

export const UPDATE_ACTIVITY_BY_MODERATOR = graphql(`
  mutation updateActivityByModerator($code: String!, $payload: ActivityUpdateInput!) {
    activity: updateActivity(code: $code, payload: $payload) {
      code
      id
      description
      description_delta
      media {
        id
        file
      }
    }
  }
`);

export const GET_USER_PORTFOLIO_COUNT = graphql(`
  query getUserPortfolioCount($username: String!) {
    profile: getProfile(username: $username) {
      aggregatedDashboard {
        is_sample
        positions {
          isin
          units
        }
      }
    }
  }
`);
