/*
 * Reads a single local flag, lightBlockDisabled, from a comment.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BlockDisabledFragment } from '../types';

/**
 * The client directive keeps the field local, so this fragment by itself asks nothing of the API.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"blockDisabled"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityComment"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"lightBlockDisabled"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"client"}}]}]}},
  ],
} as unknown as TypedDocumentNode<BlockDisabledFragment>;
