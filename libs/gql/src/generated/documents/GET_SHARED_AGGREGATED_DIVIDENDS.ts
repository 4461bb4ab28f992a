import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetSharedAggregatedDashboardDividendsQuery, GetSharedAggregatedDashboardDividendsQueryVariables } from '../types';
import BASE_DASHBOARD_DIVIDEND from './BASE_DASHBOARD_DIVIDEND';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getSharedAggregatedDashboardDividends"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"code"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"currency"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"dividend_type"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"DividendType"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"dividends"},"name":{"kind":"Name","value":"getSharedAggregatedDashboardDividends"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"code"},"value":{"kind":"Variable","name":{"kind":"Name","value":"code"}}},{"kind":"Argument","name":{"kind":"Name","value":"currency"},"value":{"kind":"Variable","name":{"kind":"Name","value":"currency"}}},{"kind":"Argument","name":{"kind":"Name","value":"dividend_type"},"value":{"kind":"Variable","name":{"kind":"Name","value":"dividend_type"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseDashboardDividend"}}]}}]}},
    BASE_DASHBOARD_DIVIDEND.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetSharedAggregatedDashboardDividendsQuery, GetSharedAggregatedDashboardDividendsQueryVariables>;
