/*
 * Holds the parsed mutation that useActivitiesExclusion sends, with the seen codes and the
 * exclusion type in one required payload.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateActivityExclusionMutation, CreateActivityExclusionMutationVariables } from '../types';

/**
 * There is no alias, so the answer arrives under data.createActivityExclusion, the key that the
 * hook's test returns too. It has no subfields to select.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createActivityExclusion"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityExclusionInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createActivityExclusion"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<CreateActivityExclusionMutation, CreateActivityExclusionMutationVariables>;
