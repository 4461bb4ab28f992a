/*
 * Holds the fragment for a profile's background pictures as a parsed GraphQL document, so that it
 * needn't be parsed at run time, and gives it the type of its result.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseProfileBackgroundThumbnailsFragment } from '../types';
import BASE_THUMBNAIL from './BASE_THUMBNAIL';

/**
 * The fragment spreads `BaseThumbnail`, so the definition of that one has to be in the same
 * document. The sizes, 1400 by 350, are part of the tree as texts and must match the fragment's
 * source in `fragments.ts`.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseProfileBackgroundThumbnails"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Profile"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"thumbnail"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"client"}}]},{"kind":"Field","name":{"kind":"Name","value":"backgroundThumbnails"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"configs"},"value":{"kind":"ListValue","values":[{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"width"},"value":{"kind":"IntValue","value":"1400"}},{"kind":"ObjectField","name":{"kind":"Name","value":"height"},"value":{"kind":"IntValue","value":"350"}}]}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseThumbnail"}}]}}]}},
    BASE_THUMBNAIL.definitions[0],
  ],
} as unknown as TypedDocumentNode<BaseProfileBackgroundThumbnailsFragment>;
