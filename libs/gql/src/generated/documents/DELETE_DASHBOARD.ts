/*
 * Provides the mutation that deletes the dashboard named by a required uuid.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DeleteDashboardMutation, DeleteDashboardMutationVariables } from '../types';

/**
 * The dashboard is addressed by its uuid string, not by the id that DashboardOverview also
 * selects. No subfields are requested, so data.deleteDashboard is a plain value and not an object.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"deleteDashboard"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"uuid"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteDashboard"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"uuid"},"value":{"kind":"Variable","name":{"kind":"Name","value":"uuid"}}}]}]}},
  ],
} as unknown as TypedDocumentNode<DeleteDashboardMutation, DeleteDashboardMutationVariables>;
