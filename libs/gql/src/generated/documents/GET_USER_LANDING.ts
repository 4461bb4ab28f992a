import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { UserLandingQuery, UserLandingQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"userLanding"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"me"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"landing"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<UserLandingQuery, UserLandingQueryVariables>;
