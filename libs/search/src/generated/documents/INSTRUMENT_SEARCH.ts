/*
 * Holds the parsed InstrumentSearch fragment, which shares its name with the GraphQL type it
 * applies to.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { InstrumentSearchFragment } from '../types';

/**
 * It spreads no other fragment, so definitions[0] is all that a query such as globalSearch has to
 * add.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"InstrumentSearch"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"InstrumentSearch"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"symbol"}},{"kind":"Field","name":{"kind":"Name","value":"ticker"}},{"kind":"Field","name":{"kind":"Name","value":"category"}},{"kind":"Field","name":{"kind":"Name","value":"short_name"}},{"kind":"Field","name":{"kind":"Name","value":"logo"}},{"kind":"Field","name":{"kind":"Name","value":"logo_dark"}}]}},
  ],
} as unknown as TypedDocumentNode<InstrumentSearchFragment>;
