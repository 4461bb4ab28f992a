/*
 * Defines the mutation that creates a follower record and returns it through the shared Follower
 * fragment.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreatedFollowerMutation, CreatedFollowerMutationVariables } from '../types';
import FOLLOWER from './FOLLOWER';

/**
 * The operation and field are both called createdFollower, while the result is read under the
 * alias result. The Follower definition must stay in the list, since the operation's whole
 * selection below the alias comes from that spread.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createdFollower"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"FollowerCreateInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"result"},"name":{"kind":"Name","value":"createdFollower"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"Follower"}}]}}]}},
    FOLLOWER.definitions[0],
  ],
} as unknown as TypedDocumentNode<CreatedFollowerMutation, CreatedFollowerMutationVariables>;
