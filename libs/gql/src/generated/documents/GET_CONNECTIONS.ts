import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetPortfolioConnectionsQuery, GetPortfolioConnectionsQueryVariables } from '../types';
import CONNECTION_OVERVIEW from './CONNECTION_OVERVIEW';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getPortfolioConnections"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"connections"},"name":{"kind":"Name","value":"getAdapterConnections"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ConnectionOverview"}}]}}]}},
    CONNECTION_OVERVIEW.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetPortfolioConnectionsQuery, GetPortfolioConnectionsQueryVariables>;
