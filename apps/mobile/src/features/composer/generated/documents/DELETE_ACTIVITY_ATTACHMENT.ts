/*
 * The deleteMediaActivity mutation as a ready syntax tree, which takes the id of one attachment.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DeleteMediaActivityMutation, DeleteMediaActivityMutationVariables } from '../types';

/**
 * The field has no selection set, as its result is a plain boolean. The id is a nullable Int, so
 * neither the document nor its type demands one.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"deleteMediaActivity"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteMediaActivity"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<DeleteMediaActivityMutation, DeleteMediaActivityMutationVariables>;
