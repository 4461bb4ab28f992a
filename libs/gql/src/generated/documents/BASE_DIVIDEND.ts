/*
 * Syntax tree of the dividend fragment for the Dividend type, which carries its own `id` and
 * `currency`.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseDividendFragment } from '../types';

/**
 * This definition is independent of BaseDashboardDividend, so a field added here doesn't appear
 * there, even though six field names are the same.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseDividend"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Dividend"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"amount"}},{"kind":"Field","name":{"kind":"Name","value":"currency"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"pay_date"}},{"kind":"Field","name":{"kind":"Name","value":"ex_date"}},{"kind":"Field","name":{"kind":"Name","value":"isin"}},{"kind":"Field","name":{"kind":"Name","value":"dividend_type"}},{"kind":"Field","name":{"kind":"Name","value":"yield_amount"}}]}},
  ],
} as unknown as TypedDocumentNode<BaseDividendFragment>;
