/*
 * Defines the query for dividend yields, whose alias makes callers read the result from `yields`.
 */
import { graphql } from '@korvane/gql';

export const GET_DIVIDEND_YIELDS = graphql(`
  query getDividendYields($query: DividendYieldQuery) {
    yields: getDividendYields(query: $query) {
      count
      next
      previous
      results {
        amount
        date
        id
        isin
        status
        type
      }
    }
  }
`);
