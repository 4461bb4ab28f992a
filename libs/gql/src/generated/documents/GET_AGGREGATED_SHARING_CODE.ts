/*
 * Holds a mutation without variables that shares the aggregated dashboard and selects the sharing
 * code.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetSharedAggregatedDashboardCodeMutation, GetSharedAggregatedDashboardCodeMutationVariables } from '../types';

/**
 * The payload is written into the document with covered and covered_author both false, so callers
 * cannot change them at run time. Despite the operation's name, it is a mutation, and the code is
 * read at data.shareAggregatedDashboard.code.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"getSharedAggregatedDashboardCode"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"shareAggregatedDashboard"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"covered"},"value":{"kind":"BooleanValue","value":false}},{"kind":"ObjectField","name":{"kind":"Name","value":"covered_author"},"value":{"kind":"BooleanValue","value":false}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"code"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<GetSharedAggregatedDashboardCodeMutation, GetSharedAggregatedDashboardCodeMutationVariables>;
