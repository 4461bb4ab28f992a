/*
 * Holds the parsed GraphQL mutation that sends a payload to createBinanceConnection and asks for
 * the id of the result.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateBinanceConnectionMutation, CreateBinanceConnectionMutationVariables } from '../types';

/**
 * The field is aliased, so callers read the id at data.connection.id and not under
 * createBinanceConnection. The payload variable is non-null, so a request without it fails
 * validation before the resolver runs.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createBinanceConnection"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"createBinanceConnectionInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"connection"},"name":{"kind":"Name","value":"createBinanceConnection"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<CreateBinanceConnectionMutation, CreateBinanceConnectionMutationVariables>;
