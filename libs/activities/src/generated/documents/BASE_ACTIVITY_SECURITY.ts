/*
 * Pairs the isin of a security linked to an activity with its instrument, whose fields come from
 * BaseInstrument.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseActivitySecurityFragment } from '../types';
import BASE_INSTRUMENT from '@korvane/gql/src/generated/documents/BASE_INSTRUMENT';

/**
 * BASE_ACTIVITY takes only the first definition from here, so it lists BaseInstrument itself to
 * keep the spread resolvable.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseActivitySecurity"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ActivitySecurity"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isin"}},{"kind":"Field","name":{"kind":"Name","value":"instrument"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseInstrument"}}]}}]}},
    BASE_INSTRUMENT.definitions[0],
  ],
} as unknown as TypedDocumentNode<BaseActivitySecurityFragment>;
