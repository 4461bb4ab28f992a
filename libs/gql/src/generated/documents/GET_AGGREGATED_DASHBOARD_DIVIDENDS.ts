/*
 * Defines the query that loads dividends across the aggregated dashboard in a given currency,
 * filtered by dividend types and optionally by one isin. The returned entries take their shape
 * from BaseDashboardDividend.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetAggregatedDashboardDividendsQuery, GetAggregatedDashboardDividendsQueryVariables } from '../types';
import BASE_DASHBOARD_DIVIDEND from './BASE_DASHBOARD_DIVIDEND';

/**
 * The currency and the type list are required, and the list may not contain null, though an empty
 * list still passes validation. Leaving out isin sends the query without that argument. The rows
 * are read at data.dividends through the alias. The fragment definition is appended because the
 * operation selects nothing else below that alias, so the query is invalid without it.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getAggregatedDashboardDividends"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"currency"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"dividend_type"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"DividendType"}}}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"isin"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"dividends"},"name":{"kind":"Name","value":"getAggregatedDashboardDividends"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"currency"},"value":{"kind":"Variable","name":{"kind":"Name","value":"currency"}}},{"kind":"Argument","name":{"kind":"Name","value":"dividend_type"},"value":{"kind":"Variable","name":{"kind":"Name","value":"dividend_type"}}},{"kind":"Argument","name":{"kind":"Name","value":"isin"},"value":{"kind":"Variable","name":{"kind":"Name","value":"isin"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseDashboardDividend"}}]}}]}},
    BASE_DASHBOARD_DIVIDEND.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetAggregatedDashboardDividendsQuery, GetAggregatedDashboardDividendsQueryVariables>;
