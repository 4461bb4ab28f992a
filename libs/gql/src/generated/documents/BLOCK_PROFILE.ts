/*
 * Mutation that blocks a profile and returns the created entry. It spreads the BlockedProfile
 * fragment and therefore carries that definition along.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateBlockedProfileMutation, CreateBlockedProfileMutationVariables } from '../types';
import BLOCKED_PROFILE from './BLOCKED_PROFILE';

/**
 * The operation comes first and the fragment after it; without the fragment, the server would
 * reject the spread as unknown. The alias means that the result is read from `blocked`, not from
 * `createBlockedProfile`.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createBlockedProfile"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"BlockedProfileCreateInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"blocked"},"name":{"kind":"Name","value":"createBlockedProfile"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BlockedProfile"}}]}}]}},
    BLOCKED_PROFILE.definitions[0],
  ],
} as unknown as TypedDocumentNode<CreateBlockedProfileMutation, CreateBlockedProfileMutationVariables>;
