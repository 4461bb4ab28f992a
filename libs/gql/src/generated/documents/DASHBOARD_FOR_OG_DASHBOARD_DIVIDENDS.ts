/*
 * Fragment on AggregatedDashboard that picks the dividends together with the identity and logos of
 * the instrument behind each position.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DashboardForOgDashboardDividendsFragment } from '../types';

/**
 * There is no operation here, so the document cannot be executed alone; a query must spread the
 * fragment by name and include this definition. Note that dividends is selected without subfields,
 * which GraphQL permits for leaf types only.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"DashboardForOgDashboardDividends"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"AggregatedDashboard"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"dividends"}},{"kind":"Field","name":{"kind":"Name","value":"positions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isin"}},{"kind":"Field","name":{"kind":"Name","value":"instrument"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"symbol"}},{"kind":"Field","name":{"kind":"Name","value":"category"}},{"kind":"Field","name":{"kind":"Name","value":"logo"}},{"kind":"Field","name":{"kind":"Name","value":"logo_dark"}}]}}]}}]}},
  ],
} as unknown as TypedDocumentNode<DashboardForOgDashboardDividendsFragment>;
