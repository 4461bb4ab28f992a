import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { MostTradedScoreWithEodFragment } from '../types';
import INSTRUMENT_WITH_EOD from './INSTRUMENT_WITH_EOD';
import BASE_INSTRUMENT from './BASE_INSTRUMENT';
import INSTRUMENT_VALUES from './INSTRUMENT_VALUES';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"MostTradedScoreWithEod"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"MostTradedScore"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isin"}},{"kind":"Field","name":{"kind":"Name","value":"score"}},{"kind":"Field","name":{"kind":"Name","value":"rank"}},{"kind":"Field","name":{"kind":"Name","value":"instrument"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"InstrumentWithEOD"}}]}}]}},
    INSTRUMENT_WITH_EOD.definitions[0],
    BASE_INSTRUMENT.definitions[0],
    INSTRUMENT_VALUES.definitions[0],
  ],
} as unknown as TypedDocumentNode<MostTradedScoreWithEodFragment>;
