import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { Validate2FaScalableMutation, Validate2FaScalableMutationVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"validate2FaScalable"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Validate2fAScalableInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"validate2FAScalable"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"connection"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"user_action_required"}},{"kind":"Field","name":{"kind":"Name","value":"is_synced"}},{"kind":"Field","name":{"kind":"Name","value":"last_update"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"dashboard_id"}}]}},{"kind":"Field","name":{"kind":"Name","value":"status"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<Validate2FaScalableMutation, Validate2FaScalableMutationVariables>;
