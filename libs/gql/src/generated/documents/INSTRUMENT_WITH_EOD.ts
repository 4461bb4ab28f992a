import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { InstrumentWithEodFragment } from '../types';
import BASE_INSTRUMENT from './BASE_INSTRUMENT';
import INSTRUMENT_VALUES from './INSTRUMENT_VALUES';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"InstrumentWithEOD"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Instrument"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseInstrument"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"InstrumentValues"}}]}},
    BASE_INSTRUMENT.definitions[0],
    INSTRUMENT_VALUES.definitions[0],
  ],
} as unknown as TypedDocumentNode<InstrumentWithEodFragment>;
