/*
 * Syntax tree of the basic display fields of an instrument, for reuse in larger documents.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseInstrumentFragment } from '../types';

/**
 * The fragment has to stay the first definition: BASE_DASHBOARD picks it up with `definitions[0]`,
 * and its document would lack BaseInstrument otherwise.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseInstrument"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Instrument"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"category"}},{"kind":"Field","name":{"kind":"Name","value":"logo"}},{"kind":"Field","name":{"kind":"Name","value":"logo_dark"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"short_name"}},{"kind":"Field","name":{"kind":"Name","value":"symbol"}},{"kind":"Field","name":{"kind":"Name","value":"ticker"}}]}},
  ],
} as unknown as TypedDocumentNode<BaseInstrumentFragment>;
