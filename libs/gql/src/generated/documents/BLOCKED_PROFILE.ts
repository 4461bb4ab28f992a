/*
 * Syntax tree of the BlockedProfile fragment, which has the same name as the type it applies to.
 * BLOCK_PROFILE appends its first definition to return the new block.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BlockedProfileFragment } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BlockedProfile"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"BlockedProfile"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"created"}},{"kind":"Field","name":{"kind":"Name","value":"is_hard"}}]}},
  ],
} as unknown as TypedDocumentNode<BlockedProfileFragment>;
