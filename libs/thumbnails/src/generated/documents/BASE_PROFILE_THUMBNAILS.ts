import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseProfileThumbnailsFragment } from '../types';
import BASE_PROFILE_AVATAR_THUMBNAILS from './BASE_PROFILE_AVATAR_THUMBNAILS';
import BASE_THUMBNAIL from './BASE_THUMBNAIL';
import BASE_PROFILE_BACKGROUND_THUMBNAILS from './BASE_PROFILE_BACKGROUND_THUMBNAILS';

export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseProfileThumbnails"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Profile"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseProfileAvatarThumbnails"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseProfileBackgroundThumbnails"}}]}},
    BASE_PROFILE_AVATAR_THUMBNAILS.definitions[0],
    BASE_THUMBNAIL.definitions[0],
    BASE_PROFILE_BACKGROUND_THUMBNAILS.definitions[0],
  ],
} as unknown as TypedDocumentNode<BaseProfileThumbnailsFragment>;
