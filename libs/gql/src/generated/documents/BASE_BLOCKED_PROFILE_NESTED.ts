/*
 * Syntax tree of a fragment on BlockedProfileNested. It selects the same three fields as the
 * BlockedProfile fragment, but under a different type condition, so the two are kept as separate
 * definitions.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseBlockedProfileNestedFragment } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseBlockedProfileNested"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"BlockedProfileNested"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"created"}},{"kind":"Field","name":{"kind":"Name","value":"is_hard"}}]}},
  ],
} as unknown as TypedDocumentNode<BaseBlockedProfileNestedFragment>;
