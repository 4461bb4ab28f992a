import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { LoginByConnectionScalableMutation, LoginByConnectionScalableMutationVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"loginByConnectionScalable"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"LoginByConnectionScalableInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"loginByConnectionScalable"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"is_synced"}},{"kind":"Field","name":{"kind":"Name","value":"dashboard_id"}},{"kind":"Field","name":{"kind":"Name","value":"user_action_required"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<LoginByConnectionScalableMutation, LoginByConnectionScalableMutationVariables>;
