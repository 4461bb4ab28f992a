/*
 * Updates an activity found by its code and returns just four fields of it, including
 * is_time_sensitive, under the alias activity.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { UpdateActivityTsMutation, UpdateActivityTsMutationVariables } from '../types';

/**
 * This shares the operation name updateActivity and the same server field with UPDATE_ACTIVITY, so
 * anything that identifies operations by name sees the two as one. The difference lies in the
 * selection: with no Activity fragment here, there are no languages or skipTranslated variables to
 * declare, and the caller passes code and payload only.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"updateActivity"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"code"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityUpdateInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"activity"},"name":{"kind":"Name","value":"updateActivity"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"code"},"value":{"kind":"Variable","name":{"kind":"Name","value":"code"}}},{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"code"}},{"kind":"Field","name":{"kind":"Name","value":"activity_type"}},{"kind":"Field","name":{"kind":"Name","value":"is_time_sensitive"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<UpdateActivityTsMutation, UpdateActivityTsMutationVariables>;
