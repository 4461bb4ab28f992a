/*
 * Describes the mutation that requests a Flanks web form and selects the link from the answer.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateFlanksWebformMutation, CreateFlanksWebformMutationVariables } from '../types';

/**
 * With no alias, the result key equals the field name: data.createFlanksWebform.link. The payload
 * type has no non-null wrapper, so a missing payload is not caught by this document's variable
 * declaration.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createFlanksWebform"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"createFlanksWebformInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createFlanksWebform"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"link"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<CreateFlanksWebformMutation, CreateFlanksWebformMutationVariables>;
