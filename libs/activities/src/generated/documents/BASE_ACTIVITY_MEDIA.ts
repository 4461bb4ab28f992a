/*
 * Describes, as a parsed fragment, a media item of an activity with its thumbnails in two fixed
 * sizes. BASE_ACTIVITY spreads it for the media field.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseActivityMediaFragment } from '../types';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';

/**
 * The sizes are literals in the query, not variables: 1280 by 960 with the note feed, and 2048 by
 * 1536 with the note detail, both 4:3. No caller can ask for another size without a change here.
 * The names differ by one letter only: thumbnails comes from the API, while thumbnail carries the
 * client directive and is resolved locally.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseActivityMedia"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityMedia"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"thumbnail"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"client"}}]},{"kind":"Field","name":{"kind":"Name","value":"thumbnails"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"configs"},"value":{"kind":"ListValue","values":[{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"width"},"value":{"kind":"IntValue","value":"1280"}},{"kind":"ObjectField","name":{"kind":"Name","value":"height"},"value":{"kind":"IntValue","value":"960"}},{"kind":"ObjectField","name":{"kind":"Name","value":"_note"},"value":{"kind":"StringValue","value":"feed","block":false}}]},{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"width"},"value":{"kind":"IntValue","value":"2048"}},{"kind":"ObjectField","name":{"kind":"Name","value":"height"},"value":{"kind":"IntValue","value":"1536"}},{"kind":"ObjectField","name":{"kind":"Name","value":"_note"},"value":{"kind":"StringValue","value":"detail","block":false}}]}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseThumbnail"}}]}}]}},
    BASE_THUMBNAIL.definitions[0],
  ],
} as unknown as TypedDocumentNode<BaseActivityMediaFragment>;
