/*
 * Holds the parsed mutation that creates a shared watchlist and reads back its `code`.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ShareWatchlistMutation, ShareWatchlistMutationVariables } from '../types';

/**
 * The alias puts the result under `shared`, so it's read as `data.shared.code` and not under
 * `createSharedWatchlist`. The payload is a literal with `covered: false`, so the operation
 * declares no variables.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"shareWatchlist"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"shared"},"name":{"kind":"Name","value":"createSharedWatchlist"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"covered"},"value":{"kind":"BooleanValue","value":false}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"code"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<ShareWatchlistMutation, ShareWatchlistMutationVariables>;
