import { graphql } from '../generated';

export const COUNT_TRANSACTIONS = graphql(`
  query countTransactions($uuid: String!) {
    transactions: getDashboardTransactions(uuid: $uuid, limit: 0) {
      count
    }
  }
`);
