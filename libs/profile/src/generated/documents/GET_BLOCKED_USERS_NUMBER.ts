import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetBlockedUsersNumberQuery, GetBlockedUsersNumberQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getBlockedProfiles"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"response"},"name":{"kind":"Name","value":"getBlockedProfiles"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"count"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetBlockedUsersNumberQuery, GetBlockedUsersNumberQueryVariables>;
