/*
 * Builds the parsed mutation that updates a profile chosen by username and returns only its
 * description and id.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ModerateProfileMutation, ModerateProfileMutationVariables } from '../types';

/**
 * The server field is updateProfile, the same one UPDATE_PROFILE calls; just the operation name
 * and the selection differ. The profile variable fills the argument named payload, while the alias
 * profile names the result, so the word stands for input and output at once. Changes to other
 * payload fields don't show in the response.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"moderateProfile"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"username"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"profile"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ProfileUpdateInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"profile"},"name":{"kind":"Name","value":"updateProfile"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"username"},"value":{"kind":"Variable","name":{"kind":"Name","value":"username"}}},{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"profile"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<ModerateProfileMutation, ModerateProfileMutationVariables>;
