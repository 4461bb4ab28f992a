import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetProfileVisibilityQuery, GetProfileVisibilityQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getMyProfile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"is_public"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetProfileVisibilityQuery, GetProfileVisibilityQueryVariables>;
