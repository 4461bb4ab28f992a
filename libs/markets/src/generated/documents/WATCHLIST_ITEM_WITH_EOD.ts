/*
 * Holds the parsed fragment for a watchlist item with its instrument, joined with the definitions
 * of the fragments that come with it.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { WatchlistItemWithEodFragment } from '../types';
import BASE_WATCHLIST_ITEM from './BASE_WATCHLIST_ITEM';
import INSTRUMENT_WITH_EOD from '@korvane/gql/src/generated/documents/INSTRUMENT_WITH_EOD';
import BASE_INSTRUMENT from '@korvane/gql/src/generated/documents/BASE_INSTRUMENT';
import INSTRUMENT_VALUES from '@korvane/gql/src/generated/documents/INSTRUMENT_VALUES';

/**
 * GraphQL needs the definition of a spread fragment in the same document, and allows each name
 * only once. That's why one definition, `definitions[0]`, is taken from each import, and not the
 * whole array, which may bring further fragments along.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"WatchlistItemWithEOD"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"WatchlistItem"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseWatchlistItem"}},{"kind":"Field","name":{"kind":"Name","value":"instrument"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"InstrumentWithEOD"}}]}}]}},
    BASE_WATCHLIST_ITEM.definitions[0],
    INSTRUMENT_WITH_EOD.definitions[0],
    BASE_INSTRUMENT.definitions[0],
    INSTRUMENT_VALUES.definitions[0],
  ],
} as unknown as TypedDocumentNode<WatchlistItemWithEodFragment>;
