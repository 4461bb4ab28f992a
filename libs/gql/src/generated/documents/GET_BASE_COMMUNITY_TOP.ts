/*
 * Defines a query without variables that loads the community's top instruments in three groups:
 * stock, etf and crypto. Each group wraps its instrument, which is selected through the same
 * BaseInstrument fragment.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { GetCommunityTopQuery, GetCommunityTopQueryVariables } from '../types';
import BASE_INSTRUMENT from './BASE_INSTRUMENT';

/**
 * The fragment is spread three times but defined once, because fragment names must be unique in a
 * document. A new group would need its own instrument selection but no further definition. An
 * instrument is reached through its group, for example under data.communityTop.etf, in its
 * instrument field.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"getCommunityTop"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"communityTop"},"name":{"kind":"Name","value":"getCommunityTop"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"stock"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"instrument"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseInstrument"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"etf"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"instrument"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseInstrument"}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"crypto"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"instrument"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseInstrument"}}]}}]}}]}}]}},
    BASE_INSTRUMENT.definitions[0],
  ],
} as unknown as TypedDocumentNode<GetCommunityTopQuery, GetCommunityTopQueryVariables>;
