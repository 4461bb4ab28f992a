/*
 * Holds the parsed GraphQL mutation that updates one pending follower, chosen by `id`, with the
 * values in `payload`. Both variables are non-null, so a request without one of them is refused
 * before the field is executed.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { UpdatePendingFollowerMutation, UpdatePendingFollowerMutationVariables } from '../types';

/**
 * The selection contains only the `id`, so the answer doesn't tell the new status. Lists and
 * counters that depend on it need their own update after the mutation.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"updatePendingFollower"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"FollowerPendingUpdateInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updatePendingFollower"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}},{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<UpdatePendingFollowerMutation, UpdatePendingFollowerMutationVariables>;
