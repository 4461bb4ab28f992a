/*
 * Carries the mutation that asks the server for a link token and selects the token string field
 * alone.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateLinkTokenMutation, CreateLinkTokenMutationVariables } from '../types';

/**
 * The token is found at data.createLinkToken.token. The payload is optional as declared here;
 * wrapping its type in NonNullType would make requests without it fail during variable coercion.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createLinkToken"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"createLinkTokenInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createLinkToken"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"token"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<CreateLinkTokenMutation, CreateLinkTokenMutationVariables>;
