/*
 * Reads only the parent of a comment.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ParentFragment } from '../types';

/**
 * The field has no selection below it, so GraphQL treats parent as a plain value, not as a nested
 * comment.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"parent"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityComment"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"parent"}}]}},
  ],
} as unknown as TypedDocumentNode<ParentFragment>;
