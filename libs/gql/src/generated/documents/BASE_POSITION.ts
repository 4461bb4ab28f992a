/*
 * Syntax tree of the core figures of a position: units, invested capital, gains and two price
 * points. Instrument details aren't part of it, so a consumer that needs them has to select them
 * separately.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BasePositionFragment } from '../types';

/**
 * `quote` and `lastValue` have the same shape, a value with its timestamp, so the age of either
 * price can be compared. BASE_DASHBOARD reads this fragment through `definitions[0]`, so it has to
 * remain first.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BasePosition"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Position"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"capital_invested"}},{"kind":"Field","name":{"kind":"Name","value":"original_currency"}},{"kind":"Field","name":{"kind":"Name","value":"isin"}},{"kind":"Field","name":{"kind":"Name","value":"realized_gain_purchase_price"}},{"kind":"Field","name":{"kind":"Name","value":"realized_gain_selling_price"}},{"kind":"Field","name":{"kind":"Name","value":"simple_base"}},{"kind":"Field","name":{"kind":"Name","value":"units"}},{"kind":"Field","name":{"kind":"Name","value":"unrealized_gain_purchase_price"}},{"kind":"Field","name":{"kind":"Name","value":"quote"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"value"}},{"kind":"Field","name":{"kind":"Name","value":"timestamp"}}]}},{"kind":"Field","name":{"kind":"Name","value":"lastValue"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"value"}},{"kind":"Field","name":{"kind":"Name","value":"timestamp"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<BasePositionFragment>;
