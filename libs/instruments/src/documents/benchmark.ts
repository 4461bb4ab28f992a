/*
 * The query for benchmark values in one currency, returned under the alias `benchmark`. The uuids
 * and the aggregated flag are optional.
 */
import { graphql } from '@korvane/gql';

export const BENCHMARK = graphql(`
  query getBenchmark(
    $symbols: [String]!
    $currency: String!
    $uuids: [String]
    $includeAggregated: Boolean
  ) {
    benchmark: getBenchmark(
      symbols: $symbols
      currency: $currency
      uuids: $uuids
      include_aggregated: $includeAggregated
    ) {
      timestamp
      values
    }
  }
`);
