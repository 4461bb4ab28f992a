/*
 * Builds the reusable fragment that describes how a profile relates to the viewer: following,
 * blocked, subscribing and reported.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ProfileRelationsFragment } from '../types';
import FOLLOWING from './FOLLOWING';

/**
 * The fragment's own definition must stay first, because other documents read it as
 * PROFILE_RELATIONS.definitions[0]. They don't receive Following that way and have to add it
 * themselves, as GET_PROFILE_DETAILS does.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ProfileRelations"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Profile"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"following"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"Following"}}]}},{"kind":"Field","name":{"kind":"Name","value":"blocked"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"created"}},{"kind":"Field","name":{"kind":"Name","value":"is_hard"}}]}},{"kind":"Field","name":{"kind":"Name","value":"subscribing"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"status"}}]}},{"kind":"Field","name":{"kind":"Name","value":"reported"}}]}},
    FOLLOWING.definitions[0],
  ],
} as unknown as TypedDocumentNode<ProfileRelationsFragment>;
