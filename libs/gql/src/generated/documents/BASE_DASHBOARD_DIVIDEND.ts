/*
 * Syntax tree of the dividend fragment for the DashboardDividend type, made of plain fields
 * without nested selections.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseDashboardDividendFragment } from '../types';

/**
 * Unlike BaseDividend, this selection has `price`, `units`, `growth` and `taxes`, but neither `id`
 * nor `currency`. Code that handles both shapes can't rely on those two fields being present.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseDashboardDividend"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"DashboardDividend"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isin"}},{"kind":"Field","name":{"kind":"Name","value":"pay_date"}},{"kind":"Field","name":{"kind":"Name","value":"amount"}},{"kind":"Field","name":{"kind":"Name","value":"price"}},{"kind":"Field","name":{"kind":"Name","value":"units"}},{"kind":"Field","name":{"kind":"Name","value":"growth"}},{"kind":"Field","name":{"kind":"Name","value":"dividend_type"}},{"kind":"Field","name":{"kind":"Name","value":"ex_date"}},{"kind":"Field","name":{"kind":"Name","value":"yield_amount"}},{"kind":"Field","name":{"kind":"Name","value":"taxes"}}]}},
  ],
} as unknown as TypedDocumentNode<BaseDashboardDividendFragment>;
