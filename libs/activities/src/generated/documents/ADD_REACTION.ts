/*
 * Holds the parsed createReaction mutation, which sends one required payload and reads back the
 * content_type of the reaction.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateReactionMutation, CreateReactionMutationVariables } from '../types';

/**
 * The alias puts the answer under data.result, not data.createReaction. A caller or a mocked
 * response that uses the field's own name would miss it. The payload is non-null, so leaving it
 * out fails validation.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createReaction"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ReactionCreateInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"result"},"name":{"kind":"Name","value":"createReaction"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"content_type"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<CreateReactionMutation, CreateReactionMutationVariables>;
