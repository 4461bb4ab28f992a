import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { LogoutQuery, LogoutQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"logout"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"logout"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<LogoutQuery, LogoutQueryVariables>;
