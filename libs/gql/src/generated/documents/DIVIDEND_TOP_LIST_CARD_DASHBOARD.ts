/*
 * Fragment on AggregatedDashboard that reduces positions to the naming, logo, category and symbol
 * fields of their instruments.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DividendTopListCardDashboardFragment } from '../types';

/**
 * No dividend amounts are selected here, so a component using this fragment has to get them from
 * elsewhere. As a document without an operation, it takes effect once an operation includes its
 * definition and spreads it.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"DividendTopListCardDashboard"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"AggregatedDashboard"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"positions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"instrument"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"short_name"}},{"kind":"Field","name":{"kind":"Name","value":"logo"}},{"kind":"Field","name":{"kind":"Name","value":"logo_dark"}},{"kind":"Field","name":{"kind":"Name","value":"category"}},{"kind":"Field","name":{"kind":"Name","value":"symbol"}}]}}]}}]}},
  ],
} as unknown as TypedDocumentNode<DividendTopListCardDashboardFragment>;
