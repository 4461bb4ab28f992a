/*
 * Holds the addWatchlistItem mutation as a ready syntax tree, so its text needn't be parsed at run
 * time. It describes the same operation as ADD_WATCHLIST_ITEM_MUTATION in documents.ts, and the
 * two have to agree.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { AddWatchlistItemMutation, AddWatchlistItemMutationVariables } from '../types';

/**
 * The cast attaches the types of the result and the variables, but also keeps the compiler from
 * comparing them with the tree. In the tree, isin is a NonNullType and order a plain Int, so only
 * order may be left out.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"addWatchlistItem"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"isin"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"order"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"addWatchlistItem"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"isin"},"value":{"kind":"Variable","name":{"kind":"Name","value":"isin"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"order"},"value":{"kind":"Variable","name":{"kind":"Name","value":"order"}}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isin"}},{"kind":"Field","name":{"kind":"Name","value":"order"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<AddWatchlistItemMutation, AddWatchlistItemMutationVariables>;
