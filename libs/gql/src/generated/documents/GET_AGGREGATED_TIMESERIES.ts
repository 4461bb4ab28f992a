/*
 * Describes the query that returns the aggregated dashboards' history as points with a value, a
 * cash_in amount and a timestamp.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetDashboardAggregatedTimeSeriesQuery, GetDashboardAggregatedTimeSeriesQueryVariables } from '../types';

/**
 * The currency is required, while period is a nullable String that may be left out, so the server
 * then decides how to handle its absence. Since period is a plain String and not an enum, a
 * misspelled period passes validation of this document. The points are read under the alias
 * timeseries, not under the long field name.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getDashboardAggregatedTimeSeries"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"period"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"currency"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"timeseries"},"name":{"kind":"Name","value":"getDashboardAggregatedTimeSeries"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"period"},"value":{"kind":"Variable","name":{"kind":"Name","value":"period"}}},{"kind":"Argument","name":{"kind":"Name","value":"currency"},"value":{"kind":"Variable","name":{"kind":"Name","value":"currency"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"value"}},{"kind":"Field","name":{"kind":"Name","value":"cash_in"}},{"kind":"Field","name":{"kind":"Name","value":"timestamp"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetDashboardAggregatedTimeSeriesQuery, GetDashboardAggregatedTimeSeriesQueryVariables>;
