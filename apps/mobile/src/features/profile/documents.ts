import { graphql } from './generated';

/** The watchlist of a member, if the reader may see it. */
export const GET_PROFILE_WATCHLIST = graphql(`
  query getProfileWatchlist($username: String!, $currency: String!) {
    profile: getProfile(username: $username) {
      watchlist {
        ...BaseWatchlistItem
        is_default
        instrument {
          ...InstrumentWithEOD
        }
      }
    }
  }
`);

/** The positions of a member. The amounts aren't the real ones, only their proportions are. */
export const GET_PROFILE_DASHBOARD = graphql(`
  query getProfileDashboard($username: String!) {
    profile: getProfile(username: $username) {
      aggregatedDashboard {
        is_sample
        positions {
          isin
          units
          name: security_name
          opened
          closed
          trades
          original_currency
          unrealized_gain_purchase_price
          capital_invested
          realized_gain_purchase_price
          realized_gain_selling_price
          simple_base
          quote {
            value
            timestamp
          }
          lastValue {
            value
            timestamp
          }
          instrument {
            ...BaseInstrument
          }
        }
      }
    }
  }
`);
