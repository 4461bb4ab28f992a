/*
 * Syntax tree of the BlockedTag fragment. The detectBlockedTags query spreads it for each result,
 * so a match carries just its name.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BlockedTagFragment } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BlockedTag"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"BlockedTag"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}}]}},
  ],
} as unknown as TypedDocumentNode<BlockedTagFragment>;
