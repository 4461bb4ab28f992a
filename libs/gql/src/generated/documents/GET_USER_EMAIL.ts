import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetUserEmailQuery, GetUserEmailQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getUserEmail"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"me"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"email"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetUserEmailQuery, GetUserEmailQueryVariables>;
