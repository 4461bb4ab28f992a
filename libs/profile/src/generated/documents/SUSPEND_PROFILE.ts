/*
 * Builds the parsed mutation that suspends an account by its numeric user id and returns the
 * email.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { SuspendedProfileMutation, SuspendedProfileMutationVariables } from '../types';

/**
 * Unlike the other profile mutations here, this one takes user_id and not a username. The field
 * has no alias, so the result sits under suspendProfile, while the operation is called
 * suspendedProfile.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"suspendedProfile"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"user_id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"suspendProfile"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"user_id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"user_id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"email"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<SuspendedProfileMutation, SuspendedProfileMutationVariables>;
