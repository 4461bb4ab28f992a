/*
 * Fragment that selects the id, followee, notification flag and status of a Follower.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { FollowerFragment } from '../types';

/**
 * The fragment and the type it applies to share one name; FOLLOW spreads it and relies on it being
 * at index 0.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"Follower"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Follower"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"followee"}},{"kind":"Field","name":{"kind":"Name","value":"send_notification"}},{"kind":"Field","name":{"kind":"Name","value":"status"}}]}},
  ],
} as unknown as TypedDocumentNode<FollowerFragment>;
