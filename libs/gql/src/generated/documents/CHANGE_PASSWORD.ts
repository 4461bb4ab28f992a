/*
 * Mutation that requests a password change, built like changeEmail but with its own input type.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ChangePasswordMutation, ChangePasswordMutationVariables } from '../types';

/**
 * Operation and root field are both called `changePassword`, so `detail` is read from
 * `data.changePassword.detail`. The payload is passed as a variable, which keeps the passwords out
 * of the query text itself.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"changePassword"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ChangePasswordInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"changePassword"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"detail"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<ChangePasswordMutation, ChangePasswordMutationVariables>;
