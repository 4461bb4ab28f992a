import { graphql } from '../generated';

/**
 * The transactions with an instrument in all portfolios, including those outside of the aggregated
 * one.
 */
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
