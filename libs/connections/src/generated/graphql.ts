import { createLookup } from '@korvane/gql/src/lookup';
import COUNT_TRANSACTIONS from './documents/COUNT_TRANSACTIONS';

export const graphql = createLookup({
  "\n  query countTransactions($uuid: String!) {\n    transactions: getDashboardTransactions(uuid: $uuid, limit: 0) {\n      count\n    }\n  }\n": COUNT_TRANSACTIONS,
});
