/*
 * Sends one analytics event to the server as a mutation carrying a single payload object.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { AnalyticsEventTrackMutation, AnalyticsEventTrackMutationVariables } from '../types';

/**
 * The payload type is nullable, unlike in the other payload mutations, so GraphQL accepts a call
 * without it. The result has no alias and is read from analyticsEventTrack.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"analyticsEventTrack"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"AnalyticsEventInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"analyticsEventTrack"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<AnalyticsEventTrackMutation, AnalyticsEventTrackMutationVariables>;
