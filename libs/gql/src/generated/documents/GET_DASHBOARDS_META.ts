import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetDashboardsMetaQuery, GetDashboardsMetaQueryVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getDashboardsMeta"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"dashboards"},"name":{"kind":"Name","value":"getDashboards"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"uuid"}},{"kind":"Field","name":{"kind":"Name","value":"use_for_aggregation"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetDashboardsMetaQuery, GetDashboardsMetaQueryVariables>;
