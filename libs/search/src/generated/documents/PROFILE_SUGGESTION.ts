/*
 * Holds the parsed ProfileSuggestion fragment, a smaller profile selection than ProfileSearch,
 * without following, blocked or is_public and with one avatar size. Its definition comes first
 * because GET_PROFILE_SUGGESTIONS picks entry 0.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ProfileSuggestionFragment } from '../types';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';

/**
 * The thumbnail settings are constants in the tree, not variables: 115 by 115, with CROP and
 * CENTER as enum values. The numbers are strings because a GraphQL syntax tree stores an IntValue
 * as its source text. BaseThumbnail is spread inside avatarThumbnails, so its definition has to be
 * in the document.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ProfileSuggestion"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Profile"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"username"}},{"kind":"Field","name":{"kind":"Name","value":"first_name"}},{"kind":"Field","name":{"kind":"Name","value":"last_name"}},{"kind":"Field","name":{"kind":"Name","value":"verified"}},{"kind":"Field","name":{"kind":"Name","value":"avatarThumbnails"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"configs"},"value":{"kind":"ListValue","values":[{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"width"},"value":{"kind":"IntValue","value":"115"}},{"kind":"ObjectField","name":{"kind":"Name","value":"height"},"value":{"kind":"IntValue","value":"115"}},{"kind":"ObjectField","name":{"kind":"Name","value":"mode"},"value":{"kind":"EnumValue","value":"CROP"}},{"kind":"ObjectField","name":{"kind":"Name","value":"crop"},"value":{"kind":"EnumValue","value":"CENTER"}}]}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseThumbnail"}}]}}]}},
    BASE_THUMBNAIL.definitions[0],
  ],
} as unknown as TypedDocumentNode<ProfileSuggestionFragment>;
