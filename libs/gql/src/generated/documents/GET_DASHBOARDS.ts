import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetDashboardsQuery, GetDashboardsQueryVariables } from '../types';
import DASHBOARD_OVERVIEW from './DASHBOARD_OVERVIEW';
import CONNECTION_OVERVIEW from './CONNECTION_OVERVIEW';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getDashboards"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"dashboards"},"name":{"kind":"Name","value":"getDashboards"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"DashboardOverview"}}]}}]}},
    DASHBOARD_OVERVIEW.definitions[0],
    CONNECTION_OVERVIEW.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetDashboardsQuery, GetDashboardsQueryVariables>;
