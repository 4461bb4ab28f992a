/*
 * Supplies the mutation that creates a Plaid connection and reports which dashboard it belongs to
 * and whether it is synced.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreatePlaidConnectionMutation, CreatePlaidConnectionMutationVariables } from '../types';

/**
 * Selecting dashboard_id next to id lets a caller tie the new connection to its dashboard without
 * a second query. The result sits under createPlaidConnection, since no alias is set, and the
 * payload variable may be omitted.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createPlaidConnection"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"createPlaidConnectionInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createPlaidConnection"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"dashboard_id"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"is_synced"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<CreatePlaidConnectionMutation, CreatePlaidConnectionMutationVariables>;
