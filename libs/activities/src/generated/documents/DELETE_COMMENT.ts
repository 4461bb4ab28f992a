/*
 * Supplies a ready-parsed GraphQL mutation that deletes one comment by its required integer id and
 * selects no fields on the result.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DeleteCommentMutation, DeleteCommentMutationVariables } from '../types';

/**
 * No alias is set, so the answer arrives under deleteComment, not under a short key as with
 * updateComment's comment alias.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"deleteComment"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteComment"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<DeleteCommentMutation, DeleteCommentMutationVariables>;
