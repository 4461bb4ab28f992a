import { graphql } from '../generated';

/** One instrument's entries in all portfolios: also in those that don't count towards the overview. */
export const GET_INSTRUMENT_TRANSACTIONS = graphql(`
  query getInstrumentTransactions(
    $isin: String!
    $limit: Int
    $offset: Int
    $transaction_type__in: [String]
  ) {
    transactions: getDashboardAggregatedTransactions(
      isin: $isin
      limit: $limit
      offset: $offset
      transaction_type__in: $transaction_type__in
    ) {
      count
      results {
        ...Transaction
      }
    }
  }
`);
