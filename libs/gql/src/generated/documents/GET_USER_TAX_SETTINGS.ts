import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetUserTaxSettingsQuery, GetUserTaxSettingsQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getUserTaxSettings"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"me"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"tax_rate"}},{"kind":"Field","name":{"kind":"Name","value":"taxes_enabled"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetUserTaxSettingsQuery, GetUserTaxSettingsQueryVariables>;
