/*
 * Fragment on AggregatedDashboard that limits each position to its units and two price sources,
 * lastValue and quote.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DashboardForTotalValueFragment } from '../types';

/**
 * Both lastValue and quote are objects, so each needs its own nested selection of value. Code that
 * reads this fragment gets no instrument data, not even an isin, to identify a position.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"DashboardForTotalValue"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"AggregatedDashboard"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"positions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"units"}},{"kind":"Field","name":{"kind":"Name","value":"lastValue"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"value"}}]}},{"kind":"Field","name":{"kind":"Name","value":"quote"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"value"}}]}}]}}]}},
  ],
} as unknown as TypedDocumentNode<DashboardForTotalValueFragment>;
