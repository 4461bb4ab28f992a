/*
 * Provides the mutation that removes a connection, identified by its numeric id together with its
 * connection type, with an optional flag about the dashboard.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DeleteAdapterConnectionMutation, DeleteAdapterConnectionMutationVariables } from '../types';

/**
 * The id and type are both required, while deleteDashboard is a nullable Boolean: when it is left
 * out, the argument counts as not given, which is distinct from sending false. The field has no
 * selection set, so its return type must be a leaf such as a scalar, and the result is the value
 * at data.deleteAdapterConnection itself.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"deleteAdapterConnection"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"connection_id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"connection_type"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ConnectionType"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"deleteDashboard"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Boolean"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteAdapterConnection"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"connection_id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"connection_id"}}},{"kind":"Argument","name":{"kind":"Name","value":"connection_type"},"value":{"kind":"Variable","name":{"kind":"Name","value":"connection_type"}}},{"kind":"Argument","name":{"kind":"Name","value":"deleteDashboard"},"value":{"kind":"Variable","name":{"kind":"Name","value":"deleteDashboard"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<DeleteAdapterConnectionMutation, DeleteAdapterConnectionMutationVariables>;
