import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DeleteProfileAvatarMutation, DeleteProfileAvatarMutationVariables } from '../types';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"deleteProfileAvatar"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"username"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"avatar"},"name":{"kind":"Name","value":"deleteProfileAvatar"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"username"},"value":{"kind":"Variable","name":{"kind":"Name","value":"username"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<DeleteProfileAvatarMutation, DeleteProfileAvatarMutationVariables>;
