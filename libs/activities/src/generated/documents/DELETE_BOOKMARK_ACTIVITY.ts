/*
 * Holds the parsed mutation that removes an activity from the bookmarks, found by its code and not
 * by its id.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DeleteBookmarkActivityMutation, DeleteBookmarkActivityMutationVariables } from '../types';

/**
 * The answer is a plain value under the alias result. It brings back no activity, so the
 * bookmarked field isn't refreshed by the response itself.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"deleteBookmarkActivity"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"code"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"result"},"name":{"kind":"Name","value":"deleteBookmarkActivity"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"code"},"value":{"kind":"Variable","name":{"kind":"Name","value":"code"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<DeleteBookmarkActivityMutation, DeleteBookmarkActivityMutationVariables>;
