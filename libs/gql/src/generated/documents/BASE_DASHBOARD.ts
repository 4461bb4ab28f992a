/*
 * Bundles the BaseDashboard fragment with the fragments behind its positions. GraphQL requires the
 * definition of each spread fragment in the same document, which is why the imported definitions
 * are appended.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseDashboardFragment } from '../types';
import POSITION from './POSITION';
import BASE_POSITION from './BASE_POSITION';
import INSTRUMENT_WITH_EOD from './INSTRUMENT_WITH_EOD';
import BASE_INSTRUMENT from './BASE_INSTRUMENT';
import INSTRUMENT_VALUES from './INSTRUMENT_VALUES';

/**
 * `dividends` and `interests` are aliased, so consumers read `dividends_received` and
 * `interests_received`. Index 0 takes a single definition from each import, so indirectly used
 * fragments have to be listed here too. Listing one twice would break the GraphQL rule that
 * fragment names are unique.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseDashboard"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"AggregatedDashboard"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"is_covered"}},{"kind":"Field","name":{"kind":"Name","value":"is_covered_author"}},{"kind":"Field","name":{"kind":"Name","value":"capital_invested"}},{"kind":"Field","name":{"kind":"Name","value":"max_unrealized_purchase_price"}},{"kind":"Field","alias":{"kind":"Name","value":"dividends_received"},"name":{"kind":"Name","value":"dividends"}},{"kind":"Field","alias":{"kind":"Name","value":"interests_received"},"name":{"kind":"Name","value":"interests"}},{"kind":"Field","name":{"kind":"Name","value":"positions"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"Position"}}]}}]}},
    POSITION.definitions[0],
    BASE_POSITION.definitions[0],
    INSTRUMENT_WITH_EOD.definitions[0],
    BASE_INSTRUMENT.definitions[0],
    INSTRUMENT_VALUES.definitions[0],
  ],
} as unknown as TypedDocumentNode<BaseDashboardFragment>;
