/*
 * Defines the mutation that creates a dashboard and reads it back through a shared fragment, so
 * the result has the same shape as other uses of DashboardOverview.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { CreateDashboardMutation, CreateDashboardMutationVariables } from '../types';
import DASHBOARD_OVERVIEW from './DASHBOARD_OVERVIEW';
import CONNECTION_OVERVIEW from './CONNECTION_OVERVIEW';

/**
 * DashboardOverview itself spreads ConnectionOverview, so both fragments must be listed or the
 * server rejects the unknown spread. Index 0 picks just the fragment's own definition; copying the
 * whole definitions array would add ConnectionOverview twice.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createDashboard"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"payload"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"DashboardCreateInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"dashboard"},"name":{"kind":"Name","value":"createDashboard"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"payload"},"value":{"kind":"Variable","name":{"kind":"Name","value":"payload"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"DashboardOverview"}}]}}]}},
    DASHBOARD_OVERVIEW.definitions[0],
    CONNECTION_OVERVIEW.definitions[0],
  ],
} as unknown as TypedDocumentNode<CreateDashboardMutation, CreateDashboardMutationVariables>;
