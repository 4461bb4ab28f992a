import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetFeedSettingsQuery, GetFeedSettingsQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getFeedSettings"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"feedSettings"},"name":{"kind":"Name","value":"getFeedSettings"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"languages"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetFeedSettingsQuery, GetFeedSettingsQueryVariables>;
