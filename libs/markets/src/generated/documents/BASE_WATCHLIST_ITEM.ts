/*
 * Holds the parsed fragment that reads `isin` and `order` from a `WatchlistItem`, so that an
 * operation or a larger fragment can spread these two fields by name.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseWatchlistItemFragment } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseWatchlistItem"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"WatchlistItem"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isin"}},{"kind":"Field","name":{"kind":"Name","value":"order"}}]}},
  ],
} as unknown as TypedDocumentNode<BaseWatchlistItemFragment>;
