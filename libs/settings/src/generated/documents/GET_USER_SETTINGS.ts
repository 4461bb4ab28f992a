import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetUserSettingsQuery, GetUserSettingsQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"me"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"settings"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetUserSettingsQuery, GetUserSettingsQueryVariables>;
