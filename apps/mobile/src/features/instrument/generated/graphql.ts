/*
 * Ties the text of the query for an instrument's transactions to its generated document. The key
 * repeats the text given to `graphql` character for character, line breaks and indentation
 * included.
 */
import { createLookup } from '@korvane/gql/src/lookup';
import GET_INSTRUMENT_TRANSACTIONS from './documents/GET_INSTRUMENT_TRANSACTIONS';

export const graphql = createLookup({
  "\n  query getInstrumentTransactions(\n    $isin: String!\n    $limit: Int\n    $offset: Int\n    $transaction_type__in: [String]\n  ) {\n    transactions: getDashboardAggregatedTransactions(\n      isin: $isin\n      limit: $limit\n      offset: $offset\n      transaction_type__in: $transaction_type__in\n    ) {\n      count\n      results {\n        ...Transaction\n      }\n    }\n  }\n": GET_INSTRUMENT_TRANSACTIONS,
});
