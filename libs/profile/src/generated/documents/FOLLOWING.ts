import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { FollowingFragment } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"Following"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ProfileFollowing"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"send_notification"}},{"kind":"Field","name":{"kind":"Name","value":"subscription_id"}}]}},
  ],
} as unknown as TypedDocumentNode<FollowingFragment>;
