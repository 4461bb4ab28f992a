/*
 * Selects an activity's profile_vote together with the instrument symbol of each of its
 * securities.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { OwnVoteFragment } from '../types';

/**
 * No id or code is selected, so a reader of this data must already know which activity it belongs
 * to.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"OwnVote"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Activity"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"profile_vote"}},{"kind":"Field","name":{"kind":"Name","value":"securities"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"instrument"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"symbol"}}]}}]}}]}},
  ],
} as unknown as TypedDocumentNode<OwnVoteFragment>;
