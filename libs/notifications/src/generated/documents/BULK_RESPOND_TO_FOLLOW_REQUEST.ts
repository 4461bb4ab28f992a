/*
 * Holds the parsed mutation that answers many follow requests with one payload.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BulkUpdatePendingFollowerMutation, BulkUpdatePendingFollowerMutationVariables } from '../types';

/**
 * One definition is enough, as the selection is just id and spreads no fragment. The payload has
 * no NonNullType around it, so GraphQL accepts the mutation without one. removeAnswered handles
 * one returned object or a list of them alike.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"bulkUpdatePendingFollower"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"FollowerPendingBulkUpdateInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"bulkUpdatePendingFollower"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<BulkUpdatePendingFollowerMutation, BulkUpdatePendingFollowerMutationVariables>;
