/*
 * Holds the parsed mutation that casts a vote on an activity, naming the activity by its code and
 * the choice by vote_isin.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateActivityVoteMutation, CreateActivityVoteMutationVariables } from '../types';

/**
 * Both variables are non-null strings, so a vote without either one fails validation. The alias
 * puts the answer under data.result, and it has no fields below it, so updated vote counts don't
 * come back with it.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createActivityVote"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"code"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"vote_isin"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"result"},"name":{"kind":"Name","value":"createActivityVote"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"code"},"value":{"kind":"Variable","name":{"kind":"Name","value":"code"}}},{"kind":"Argument","name":{"kind":"Name","value":"vote_isin"},"value":{"kind":"Variable","name":{"kind":"Name","value":"vote_isin"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<CreateActivityVoteMutation, CreateActivityVoteMutationVariables>;
