/*
 * Removes a reaction through the deleteReactionByContent mutation, whose target is described by a
 * required payload object and not by a reaction id.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DeleteReactionByContentMutation, DeleteReactionByContentMutationVariables } from '../types';

/**
 * The response key is result, the same alias ADD_REACTION uses, but here it is a plain value,
 * whereas createReaction returns an object with content_type.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"deleteReactionByContent"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ReactionDeleteByContentInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"result"},"name":{"kind":"Name","value":"deleteReactionByContent"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<DeleteReactionByContentMutation, DeleteReactionByContentMutationVariables>;
