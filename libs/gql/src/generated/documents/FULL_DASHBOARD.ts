/*
 * Fragment that extends BaseDashboard with sample, tax, cost and view count fields, and bundles
 * the further fragment definitions in one flat list.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { FullDashboardFragment } from '../types';
import BASE_DASHBOARD from './BASE_DASHBOARD';
import POSITION from './POSITION';
import BASE_POSITION from './BASE_POSITION';
import INSTRUMENT_WITH_EOD from './INSTRUMENT_WITH_EOD';
import BASE_INSTRUMENT from './BASE_INSTRUMENT';
import INSTRUMENT_VALUES from './INSTRUMENT_VALUES';

/**
 * BaseDashboard is the sole fragment spread directly in this selection; the other five entries
 * have no spread here. Taking index 0 from each import adds one definition apiece, which avoids
 * repeated fragment names when the imported documents carry dependencies of their own.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"FullDashboard"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"AggregatedDashboard"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseDashboard"}},{"kind":"Field","name":{"kind":"Name","value":"is_sample"}},{"kind":"Field","name":{"kind":"Name","value":"taxes"}},{"kind":"Field","name":{"kind":"Name","value":"costs"}},{"kind":"Field","name":{"kind":"Name","value":"count_views"}}]}},
    BASE_DASHBOARD.definitions[0],
    POSITION.definitions[0],
    BASE_POSITION.definitions[0],
    INSTRUMENT_WITH_EOD.definitions[0],
    BASE_INSTRUMENT.definitions[0],
    INSTRUMENT_VALUES.definitions[0],
  ],
} as unknown as TypedDocumentNode<FullDashboardFragment>;
