/*
 * Holds the parsed mutation that deletes one watchlist item, which it finds by `isin`.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DeleteWatchlistItemMutation, DeleteWatchlistItemMutationVariables } from '../types';

/**
 * The field has no selection set, because its answer is a plain boolean: `{ deleteWatchlistItem:
 * true }` is complete. The variable is a non-null `String`, so the mutation can't be sent without
 * it.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"deleteWatchlistItem"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"isin"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteWatchlistItem"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"isin"},"value":{"kind":"Variable","name":{"kind":"Name","value":"isin"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<DeleteWatchlistItemMutation, DeleteWatchlistItemMutationVariables>;
