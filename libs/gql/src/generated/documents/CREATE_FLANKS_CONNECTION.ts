/*
 * Describes the mutation that passes a payload to createFlanksConnection and gets back a slug.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateFlanksConnectionMutation, CreateFlanksConnectionMutationVariables } from '../types';

/**
 * The payload variable is declared nullable, so the document itself lets a caller leave it out,
 * and the field argument is then treated as not given. There is no alias, so the slug is read at
 * data.createFlanksConnection.slug.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createFlanksConnection"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"createFlanksConnectionInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createFlanksConnection"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"slug"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<CreateFlanksConnectionMutation, CreateFlanksConnectionMutationVariables>;
