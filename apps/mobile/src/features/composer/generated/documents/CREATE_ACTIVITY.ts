/*
 * The createActivity mutation as a ready syntax tree, which graphql.ts maps to its source text, so
 * that the text needn't be parsed at run time.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateActivityMutation, CreateActivityMutationVariables } from '../types';

/**
 * The alias puts the result under activity, with its code and type. The cast goes through unknown,
 * so the compiler doesn't compare the tree with the types; both have to change together.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createActivity"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityCreateInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"activity"},"name":{"kind":"Name","value":"createActivity"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"code"}},{"kind":"Field","name":{"kind":"Name","value":"activity_type"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<CreateActivityMutation, CreateActivityMutationVariables>;
