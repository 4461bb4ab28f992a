/*
 * Describes, as a parsed fragment, the transaction attached to an activity: the instrument, price,
 * units and gains. BASE_ACTIVITY spreads it by the name ActivityTransaction and lists its
 * definition.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ActivityTransactionFragment } from '../types';
import BASE_INSTRUMENT from '@korvane/gql/src/generated/documents/BASE_INSTRUMENT';

/**
 * The instrument is selected through BaseInstrument, so that definition has to be in the list or
 * the spread would point at nothing. A document that includes this fragment must list
 * BaseInstrument as well, as BASE_ACTIVITY does, since it takes only definitions[0] from here. The
 * three fields of gains are selected in place.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ActivityTransaction"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityTransaction"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isin"}},{"kind":"Field","name":{"kind":"Name","value":"instrument"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseInstrument"}}]}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"price"}},{"kind":"Field","name":{"kind":"Name","value":"price_currency"}},{"kind":"Field","name":{"kind":"Name","value":"transaction_type"}},{"kind":"Field","name":{"kind":"Name","value":"timestamp"}},{"kind":"Field","name":{"kind":"Name","value":"source"}},{"kind":"Field","name":{"kind":"Name","value":"security_name"}},{"kind":"Field","name":{"kind":"Name","value":"units"}},{"kind":"Field","name":{"kind":"Name","value":"covered_amount"}},{"kind":"Field","name":{"kind":"Name","value":"prevent_show_amount"}},{"kind":"Field","name":{"kind":"Name","value":"gains"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"relative"}},{"kind":"Field","name":{"kind":"Name","value":"created"}},{"kind":"Field","name":{"kind":"Name","value":"sold"}}]}}]}},
    BASE_INSTRUMENT.definitions[0],
  ],
} as unknown as TypedDocumentNode<ActivityTransactionFragment>;
