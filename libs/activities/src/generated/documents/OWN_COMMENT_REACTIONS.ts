/*
 * Selects only the reaction types in a comment's profile_reactions, leaving out the overall
 * counts.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { OwnCommentReactionsFragment } from '../types';

/**
 * FullComment selects this same field, so a comment loaded through it already holds what this
 * fragment needs.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"OwnCommentReactions"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityComment"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"profile_reactions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reaction_type"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<OwnCommentReactionsFragment>;
