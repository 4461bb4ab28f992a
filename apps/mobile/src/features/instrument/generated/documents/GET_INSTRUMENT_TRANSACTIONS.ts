/*
 * Holds the parsed form of the query getInstrumentTransactions, so that no GraphQL text has to be
 * parsed at runtime. The query requires an isin; limit, offset and the list of transaction types
 * may be left out. It asks for the count and the results of getDashboardAggregatedTransactions,
 * which the alias delivers under the name transactions. The fields of a result come from the
 * fragment Transaction, which is imported and added to the definitions.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetInstrumentTransactionsQuery, GetInstrumentTransactionsQueryVariables } from '../types';
import TRANSACTION from '@korvane/gql/src/generated/documents/TRANSACTION';
import BASE_INSTRUMENT from '@korvane/gql/src/generated/documents/BASE_INSTRUMENT';

/**
 * A spread fragment has to be defined in the same document, so the imported definitions must stay
 * in the list next to the operation. The cast goes through unknown, which means that the compiler
 * doesn't compare this tree with the two types: a changed field or variable has to be changed in
 * both places.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getInstrumentTransactions"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"isin"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"limit"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"offset"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"transaction_type__in"}},"type":{"kind":"ListType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"transactions"},"name":{"kind":"Name","value":"getDashboardAggregatedTransactions"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"isin"},"value":{"kind":"Variable","name":{"kind":"Name","value":"isin"}}},{"kind":"Argument","name":{"kind":"Name","value":"limit"},"value":{"kind":"Variable","name":{"kind":"Name","value":"limit"}}},{"kind":"Argument","name":{"kind":"Name","value":"offset"},"value":{"kind":"Variable","name":{"kind":"Name","value":"offset"}}},{"kind":"Argument","name":{"kind":"Name","value":"transaction_type__in"},"value":{"kind":"Variable","name":{"kind":"Name","value":"transaction_type__in"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"count"}},{"kind":"Field","name":{"kind":"Name","value":"results"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"Transaction"}}]}}]}}]}},
    TRANSACTION.definitions[0],
    BASE_INSTRUMENT.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetInstrumentTransactionsQuery, GetInstrumentTransactionsQueryVariables>;
