import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetSocialConnectionsQuery, GetSocialConnectionsQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getSocialConnections"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"result"},"name":{"kind":"Name","value":"getSocialConnections"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"count"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetSocialConnectionsQuery, GetSocialConnectionsQueryVariables>;
