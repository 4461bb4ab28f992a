import { createLookup } from '@korvane/gql/src/lookup';
import GET_PROFILE_WATCHLIST from './documents/GET_PROFILE_WATCHLIST';
import GET_PROFILE_DASHBOARD from './documents/GET_PROFILE_DASHBOARD';

export const graphql = createLookup({
  "\n  query getProfileWatchlist($username: String!, $currency: String!) {\n    profile: getProfile(username: $username) {\n      watchlist {\n        ...BaseWatchlistItem\n        is_default\n        instrument {\n          ...InstrumentWithEOD\n        }\n      }\n    }\n  }\n": GET_PROFILE_WATCHLIST,
  "\n  query getProfileDashboard($username: String!) {\n    profile: getProfile(username: $username) {\n      aggregatedDashboard {\n        is_sample\n        positions {\n          isin\n          units\n          name: security_name\n          opened\n          closed\n          trades\n          original_currency\n          unrealized_gain_purchase_price\n          capital_invested\n          realized_gain_purchase_price\n          realized_gain_selling_price\n          simple_base\n          quote {\n            value\n            timestamp\n          }\n          lastValue {\n            value\n            timestamp\n          }\n          instrument {\n            ...BaseInstrument\n          }\n        }\n      }\n    }\n  }\n": GET_PROFILE_DASHBOARD,
});
