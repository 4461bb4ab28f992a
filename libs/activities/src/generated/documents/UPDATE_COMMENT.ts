/*
 * Edits a comment by id and returns the parts selected here, its message and tags, along with the
 * id and activity that tie them to the comment.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { UpdateCommentMutation, UpdateCommentMutationVariables } from '../types';

/**
 * Both variables are required. The selection is written inline and not through FullComment, so the
 * result under comment has no profile, reactions or translation; code that replaces a whole
 * comment with this response would lose those fields and should merge instead. Spreading
 * FullComment here would also mean declaring languages and skipTranslated.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"updateComment"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityCommentUpdateInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"comment"},"name":{"kind":"Name","value":"updateComment"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}},{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"activity"}},{"kind":"Field","name":{"kind":"Name","value":"message"}},{"kind":"Field","name":{"kind":"Name","value":"tags"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}}]}}]}}]}},
  ],
} as unknown as TypedDocumentNode<UpdateCommentMutation, UpdateCommentMutationVariables>;
