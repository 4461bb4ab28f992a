/*
 * Mutation that creates a web form for an adapter and returns its URL together with a uuid.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateAdapterWebFormMutation, CreateAdapterWebFormMutationVariables } from '../types';

/**
 * The operation is named `createAdapterWebForm`, but the root field is `createAdapterWebform` with
 * a small f. The types follow the operation name, while the result is read under the field name,
 * so the two spellings aren't interchangeable.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createAdapterWebForm"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"CreateWebformInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createAdapterWebform"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}},{"kind":"Field","name":{"kind":"Name","value":"uuid"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<CreateAdapterWebFormMutation, CreateAdapterWebFormMutationVariables>;
