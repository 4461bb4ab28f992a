/*
 * Provides the mutation document that starts an open banking connection and selects a token and a
 * location from the result.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateOpenbankingConnectionMutation, CreateOpenbankingConnectionMutationVariables } from '../types';

/**
 * Both fields arrive under the alias connection, as data.connection.token and
 * data.connection.location. The double cast turns off structural checking of the literal, so a
 * change to the selection must be matched in the imported result type by hand.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createOpenbankingConnection"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"OpenbankingConnectionCreateInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"connection"},"name":{"kind":"Name","value":"createOpenbankingConnection"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"token"}},{"kind":"Field","name":{"kind":"Name","value":"location"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<CreateOpenbankingConnectionMutation, CreateOpenbankingConnectionMutationVariables>;
