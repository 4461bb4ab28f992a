/*
 * Holds the parsed selection of profile fields shared by the globalSearch and getProfiles queries.
 * The fragment stands at index 0 and its dependencies follow, an order those queries rely on when
 * they pick definitions[0].
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ProfileSearchFragment } from '../types';
import FOLLOWING from '@korvane/profile/src/generated/documents/FOLLOWING';
import BASE_BLOCKED_PROFILE_NESTED from '@korvane/gql/src/generated/documents/BASE_BLOCKED_PROFILE_NESTED';
import BASE_PROFILE_AVATAR_THUMBNAILS from '@korvane/thumbnails/src/generated/documents/BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from '@korvane/thumbnails/src/generated/documents/BASE_THUMBNAIL';

/**
 * Three fragments are spread here by name: Following, BaseBlockedProfileNested and
 * BaseProfileAvatarThumbnails. BaseThumbnail is listed for a spread nested inside them.
 * GLOBAL_SEARCH and SEARCH_PROFILES take entry 0 and repeat the four dependencies themselves, so
 * adding or removing a spread affects all three lists.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ProfileSearch"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Profile"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"username"}},{"kind":"Field","name":{"kind":"Name","value":"first_name"}},{"kind":"Field","name":{"kind":"Name","value":"last_name"}},{"kind":"Field","name":{"kind":"Name","value":"verified"}},{"kind":"Field","name":{"kind":"Name","value":"is_public"}},{"kind":"Field","name":{"kind":"Name","value":"is_moderator"}},{"kind":"Field","name":{"kind":"Name","value":"following"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"Following"}}]}},{"kind":"Field","name":{"kind":"Name","value":"blocked"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseBlockedProfileNested"}}]}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseProfileAvatarThumbnails"}}]}},
    FOLLOWING.definitions[0],
    BASE_BLOCKED_PROFILE_NESTED.definitions[0],
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
  ],
} as unknown as TypedDocumentNode<ProfileSearchFragment>;
