/*
 * Reads a user's positions by username, as units per ISIN, along with the is_sample flag.
 */
import { graphql } from '../generated';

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
