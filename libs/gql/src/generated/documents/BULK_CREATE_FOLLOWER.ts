/*
 * Mutation that creates several follower entries in one request and returns id, followee,
 * notification flag and status for them.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BulkCreateFollowerMutation, BulkCreateFollowerMutationVariables } from '../types';

/**
 * `payload` is declared without NonNullType, so GraphQL accepts the operation when the variable is
 * missing or null, unlike createBlockedProfile, which requires it. The result is read from the
 * alias `followers`, not from the field name `bulkCreateFollower`.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"bulkCreateFollower"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"FollowerBulkCreateInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"followers"},"name":{"kind":"Name","value":"bulkCreateFollower"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"followee"}},{"kind":"Field","name":{"kind":"Name","value":"send_notification"}},{"kind":"Field","name":{"kind":"Name","value":"status"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<BulkCreateFollowerMutation, BulkCreateFollowerMutationVariables>;
