import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { UserIdQuery, UserIdQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"me"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<UserIdQuery, UserIdQueryVariables>;
