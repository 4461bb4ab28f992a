/*
 * Syntax tree of the BestAssetCardDashboard fragment, whose GraphQL text stands in the share card
 * documents. The two card queries spread it, one for a shared aggregated dashboard and one for a
 * single dashboard.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BestAssetCardDashboardFragment } from '../types';

/**
 * The instrument fields are written inline instead of through a BaseInstrument spread, so one
 * definition is enough and nothing has to be imported. The selection has to match the GraphQL
 * text: a field missing here is not requested, even if the TypeScript type lists it.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BestAssetCardDashboard"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"AggregatedDashboard"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"positions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"units"}},{"kind":"Field","name":{"kind":"Name","value":"unrealized_gain_purchase_price"}},{"kind":"Field","name":{"kind":"Name","value":"security_name"}},{"kind":"Field","name":{"kind":"Name","value":"lastValue"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"value"}}]}},{"kind":"Field","name":{"kind":"Name","value":"quote"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"value"}}]}},{"kind":"Field","name":{"kind":"Name","value":"instrument"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"short_name"}},{"kind":"Field","name":{"kind":"Name","value":"logo"}},{"kind":"Field","name":{"kind":"Name","value":"logo_dark"}},{"kind":"Field","name":{"kind":"Name","value":"category"}},{"kind":"Field","name":{"kind":"Name","value":"symbol"}}]}}]}}]}},
  ],
} as unknown as TypedDocumentNode<BestAssetCardDashboardFragment>;
