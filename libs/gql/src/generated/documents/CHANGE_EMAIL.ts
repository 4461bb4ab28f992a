/*
 * Mutation that requests an email change; the response consists of the `detail` field.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ChangeEmailMutation, ChangeEmailMutationVariables } from '../types';

/**
 * The payload is non-null, so GraphQL validation refuses a call without it before the mutation
 * runs. The new address isn't part of the selection, so the response can't be used to update a
 * displayed email.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"changeEmail"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ChangeEmailInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"changeEmail"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"detail"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<ChangeEmailMutation, ChangeEmailMutationVariables>;
