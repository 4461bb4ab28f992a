/*
 * Fragment with the descriptive fields of a single Dashboard, such as its name, order, kind and
 * tax allowance settings, plus its connection. The connection part is delegated to
 * ConnectionOverview, whose definition travels along in the same document.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DashboardOverviewFragment } from '../types';
import CONNECTION_OVERVIEW from './CONNECTION_OVERVIEW';

/**
 * The order of definitions matters to importers: CREATE_DASHBOARD takes index 0 and expects
 * DashboardOverview there. Putting the connection fragment first would make that mutation lose
 * DashboardOverview and hold ConnectionOverview twice.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"DashboardOverview"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Dashboard"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"__typename"}},{"kind":"Field","name":{"kind":"Name","value":"broker"}},{"kind":"Field","name":{"kind":"Name","value":"uuid"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"use_for_aggregation"}},{"kind":"Field","name":{"kind":"Name","value":"is_sample"}},{"kind":"Field","name":{"kind":"Name","value":"kind"}},{"kind":"Field","name":{"kind":"Name","value":"order"}},{"kind":"Field","name":{"kind":"Name","value":"created"}},{"kind":"Field","name":{"kind":"Name","value":"is_pdf_import_available"}},{"kind":"Field","name":{"kind":"Name","value":"tax_allowance"}},{"kind":"Field","name":{"kind":"Name","value":"tax_allowance_enabled"}},{"kind":"Field","name":{"kind":"Name","value":"connection"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"ConnectionOverview"}}]}}]}},
    CONNECTION_OVERVIEW.definitions[0],
  ],
} as unknown as TypedDocumentNode<DashboardOverviewFragment>;
